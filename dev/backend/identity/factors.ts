import { randomUUID } from 'node:crypto';

/** Arrives by SMS in real life. */
export const LOCAL_SMS_CODE = '123456';

const CHALLENGE_LIFETIME = 5 * 60_000;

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
  state: 'PENDING' | 'VERIFY_SUCCESS' | 'VERIFY_FAILED';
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
    retries: 3,
  };
};

/** Spends one of the challenge's attempts. */
export const isRightCode = (challenge: Challenge, code: string) => {
  const isOpen =
    challenge.state === 'PENDING' &&
    challenge.attempts < challenge.retries &&
    Date.parse(challenge.expiry) > Date.now();
  challenge.attempts += 1;
  if (isOpen && code === LOCAL_SMS_CODE) challenge.state = 'VERIFY_SUCCESS';
  else if (challenge.attempts >= challenge.retries) challenge.state = 'VERIFY_FAILED';
  return challenge.state === 'VERIFY_SUCCESS' && isOpen;
};
