import type { SagaGenerator } from 'typed-redux-saga';
import { createEmitter } from '@/platform/emitter';
import { getDueDate } from '../cards/insuranceButton';
import type { PressedButton } from '../additionalInfo/additionalInfo';

type Kind = 'price' | 'renewal' | 'instalment';
type Step = 'event' | 'agency';

/** Progress of an operation with several requests, each of which may fail. */
export interface Attempt {
  accepted: Set<Step>;
  /** Amount of the voucher, such as "50,00". The premium may change before a retry. */
  refund?: string;
  /** Amount left on all vouchers before `refund` was sent, in cents. */
  centsBefore?: number;
  /** Step that was sent without getting a response: the backend may have accepted it. */
  unconfirmed?: Step;
}

const attempts = new Map<string, Attempt>();
const { emit, subscribe } = createEmitter();

export const subscribeToAttempts = subscribe;

const nameOf = (kind: Kind, { id, info }: PressedButton) => [kind, id, getDueDate(info)].join(' ');

export const findAttempt = (kind: Kind, button: PressedButton) => attempts.get(nameOf(kind, button));

/**
 * Continues an earlier attempt if the backend accepted any of its steps, with the voucher that they have
 * spent. Starts over only if the earlier attempt had no voucher and this one has.
 */
export const resumeAttempt = (kind: Kind, button: PressedButton, refund?: string) => {
  const earlier = findAttempt(kind, button);
  if (earlier?.accepted.size && (earlier.refund || !refund)) return earlier;
  const attempt: Attempt = { accepted: new Set(), refund };
  attempts.set(nameOf(kind, button), attempt);
  return attempt;
};

/**
 * The voucher of an attempt that the backend accepted in part, or never answered. A retry must use the same
 * one, so the screen locks the choice.
 */
export const findCommittedRefund = (kind: Kind, button: PressedButton) => {
  const attempt = findAttempt(kind, button);
  return attempt?.accepted.size || attempt?.unconfirmed ? attempt.refund : undefined;
};

export const endAttempt = (kind: Kind, button: PressedButton) => {
  attempts.delete(nameOf(kind, button));
  emit();
};

export const forgetAttempts = () => attempts.clear();

/** Sends a step unless an earlier attempt has completed it. Returns true if the backend has accepted it. */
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
