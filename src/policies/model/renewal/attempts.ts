import type { SagaGenerator } from 'typed-redux-saga';
import { createEmitter } from '@/platform/emitter';
import { getDueDate } from '../cards/insuranceButton';
import type { PressedButton } from '../additionalInfo/additionalInfo';

type Kind = 'price' | 'renewal' | 'instalment';
type Step = 'event' | 'agency';

/** Something that is sent in several steps, each of which the backend may refuse. */
export interface Attempt {
  accepted: Set<Step>;
  /** What its voucher pays, such as "50,00". The premium may change between two tries. */
  refund?: string;
  /** It was sent, and nobody knows what became of it. */
  unconfirmed?: Step;
}

const attempts = new Map<string, Attempt>();
const { emit, subscribe } = createEmitter();

export const subscribeToAttempts = subscribe;

const nameOf = (kind: Kind, { id, info }: PressedButton) => [kind, id, getDueDate(info)].join(' ');

export const findAttempt = (kind: Kind, button: PressedButton) => attempts.get(nameOf(kind, button));

/**
 * Whoever tries again after a failure goes on where the first attempt stopped. What the backend has accepted holds
 * for the rest, its voucher too: that one is spent. Only a voucher that comes in later changes what was announced.
 */
export const resumeAttempt = (kind: Kind, button: PressedButton, refund?: string) => {
  const earlier = findAttempt(kind, button);
  if (earlier?.accepted.size && (earlier.refund || !refund)) return earlier;
  const attempt: Attempt = { accepted: new Set(), refund };
  attempts.set(nameOf(kind, button), attempt);
  return attempt;
};

/** The voucher that a payment was announced with, as far as anybody knows: whatever is sent next, it holds. */
export const findPromisedRefund = (kind: Kind, button: PressedButton) => {
  const attempt = findAttempt(kind, button);
  return attempt?.accepted.size || attempt?.unconfirmed ? attempt.refund : undefined;
};

export const endAttempt = (kind: Kind, button: PressedButton) => {
  attempts.delete(nameOf(kind, button));
  emit();
};

export const forgetAttempts = () => attempts.clear();

/** Takes a step unless it was accepted before, and tells whether it is. */
export function* runStepOnce(
  attempt: Attempt,
  step: Step,
  send: () => SagaGenerator<boolean>,
): SagaGenerator<boolean> {
  if (attempt.accepted.has(step)) return true;
  attempt.unconfirmed = step;
  try {
    const isAccepted = yield* send();
    attempt.unconfirmed = undefined;
    if (isAccepted) attempt.accepted.add(step);
    return isAccepted;
  } finally {
    emit();
  }
}
