import type { SagaGenerator } from 'typed-redux-saga';
import { createSignal } from '@/platform/signal';
import type { Voucher } from '../pressedButton/requests/installment';

type Kind = 'price' | 'renewal' | 'instalment';
type Step = 'event' | 'agency';

/** Something that is sent in several steps, each of which the backend may refuse. */
export interface Attempt {
  accepted: Set<Step>;
  voucher: Voucher;
  /** It was sent, and nobody knows what became of it. */
  lost?: Step;
}

const attempts = new Map<string, Attempt>();
const { tell, listen } = createSignal();

export const listenToAttempts = listen;

const nameOf = (kind: Kind, key: string) => `${kind} ${key}`;

export const findAttempt = (kind: Kind, key: string) => attempts.get(nameOf(kind, key));

/**
 * Whoever tries again after a failure goes on where the first attempt stopped. What the backend has accepted holds
 * for the rest, its voucher too: that one is spent. Only a voucher that comes in later changes what was announced.
 */
export const resumeAttempt = (kind: Kind, key: string, voucher: Voucher = {}) => {
  const earlier = findAttempt(kind, key);
  if (earlier?.accepted.size && (earlier.voucher.refund || !voucher.refund)) return earlier;
  const attempt: Attempt = { accepted: new Set(), voucher };
  attempts.set(nameOf(kind, key), attempt);
  return attempt;
};

/** The voucher that a payment was announced with, as far as anybody knows: whatever is sent next, it holds. */
export const findPromisedVoucher = (kind: Kind, key: string) => {
  const attempt = findAttempt(kind, key);
  const isPromised = attempt?.voucher.refund && (attempt.accepted.size > 0 || attempt.lost);
  return isPromised ? attempt.voucher : undefined;
};

export const endAttempt = (kind: Kind, key: string) => {
  attempts.delete(nameOf(kind, key));
  tell();
};

export const forgetAttempts = () => attempts.clear();

/** Takes a step unless it was accepted before, and tells whether it is. */
export function* takeOnce(
  attempt: Attempt,
  step: Step,
  send: () => SagaGenerator<boolean>,
): SagaGenerator<boolean> {
  if (attempt.accepted.has(step)) return true;
  attempt.lost = step;
  try {
    const isAccepted = yield* send();
    attempt.lost = undefined;
    if (isAccepted) attempt.accepted.add(step);
    return isAccepted;
  } finally {
    tell();
  }
}
