import { randomInt, randomUUID } from 'node:crypto';

const CHALLENGE_LIFETIME = 5 * 60_000;
const ATTEMPTS = 3;

export interface Factor {
  id: string;
  owner: string;
  type: 'smsotp';
  enabled: boolean;
  validated: boolean;
  attributes: { phoneNumber: string };
}

export interface Challenge {
  id: string;
  userId: string;
  created: string;
  updated: string;
  expiry: string;
  state: 'PENDING' | 'SUCCEEDED' | 'FAILED';
  correlation: string;
  phoneNumber: string;
  attempts: number;
  retries: number;
}

export const createFactor = (owner: string, phoneNumber: string): Factor => ({
  id: randomUUID(),
  owner,
  type: 'smsotp',
  enabled: true,
  validated: false,
  attributes: { phoneNumber },
});

export const createCode = () => String(randomInt(1_000_000)).padStart(6, '0');

export const createChallenge = ({ owner, attributes }: Factor, correlation: string): Challenge => {
  const now = new Date().toISOString();
  return {
    id: randomUUID(),
    userId: owner,
    created: now,
    updated: now,
    expiry: new Date(Date.now() + CHALLENGE_LIFETIME).toISOString(),
    state: 'PENDING',
    correlation,
    phoneNumber: attributes.phoneNumber,
    attempts: 0,
    retries: ATTEMPTS,
  };
};

/** Each call uses one of the challenge's attempts. */
export const verifyChallenge = (challenge: Challenge, isRight: boolean) => {
  const isOpen = challenge.state === 'PENDING' && Date.parse(challenge.expiry) > Date.now();
  challenge.attempts += 1;
  if (isOpen && isRight) challenge.state = 'SUCCEEDED';
  else if (challenge.attempts >= challenge.retries) challenge.state = 'FAILED';
  return isOpen && isRight;
};
