import type { SagaGenerator } from 'typed-redux-saga';
import { createEmitter } from '@/platform/emitter';
import { getDueDate } from '../cards/insuranceButton';
import type { PressedButton } from '../additionalInfo/additionalInfo';
import type { RefundModel } from '../refunds/refund';

export type Kind = 'price' | 'renewal' | 'instalment';
type Step = 'event' | 'agency';

/** Progress of an operation with several requests, each of which may fail. */
export interface Attempt {
  accepted: Set<Step>;
  /** Amount of the voucher, such as "50,00". The premium may change before a retry. */
  refund?: string;
  /** The customer's vouchers before `refund` was sent. */
  vouchers?: RefundModel[];
}

const attempts = new Map<string, Attempt>();
const { emit, subscribe } = createEmitter();

/** The last request that may have spent a voucher, until the vouchers are read again. */
let unsettled: { attempt: Attempt; step: Step } | undefined;

/** Customer of the attempts. */
let owner: string | undefined;

export const subscribeToAttempts = subscribe;

const nameOf = (kind: Kind, { id, info }: PressedButton) => [kind, id, getDueDate(info)].join(' ');

export const findAttempt = (kind: Kind, button: PressedButton) => attempts.get(nameOf(kind, button));

/**
 * Continues an earlier attempt if the backend accepted any of its steps, or may have, with the voucher that
 * they have spent. Starts over only if the earlier attempt had no voucher and this one has.
 */
export const resumeAttempt = (kind: Kind, button: PressedButton, refund?: string) => {
  const earlier = findAttempt(kind, button);
  const isCommitted = earlier && (earlier.accepted.size > 0 || earlier === unsettled?.attempt);
  if (isCommitted && (earlier.refund || !refund)) return earlier;
  const attempt: Attempt = { accepted: new Set(), refund };
  attempts.set(nameOf(kind, button), attempt);
  return attempt;
};

/** The voucher that an attempt has spent. A retry must use the same one, so the screen locks the choice. */
export const findSpentRefund = (kind: Kind, button: PressedButton) => {
  const attempt = findAttempt(kind, button);
  return attempt?.accepted.size ? attempt.refund : undefined;
};

export const endAttempt = (kind: Kind, button: PressedButton) => {
  attempts.delete(nameOf(kind, button));
  emit();
};

export const forgetAttempts = () => {
  attempts.clear();
  unsettled = undefined;
};

/** A customer who logs in again can finish a payment. Another one must not find it. */
export const keepAttemptsOf = (clientCode?: string) => {
  if (clientCode !== owner) forgetAttempts();
  owner = clientCode;
};

export const findUnsettled = () => unsettled;

export const settle = (sent: NonNullable<typeof unsettled>, isSpent: boolean) => {
  // Two readings may end at once: the first one counts.
  if (sent !== unsettled) return;
  if (isSpent) sent.attempt.accepted.add(sent.step);
  unsettled = undefined;
  emit();
};

/** Sends a step unless an earlier attempt has completed it. Returns true if the backend has accepted it. */
export function* runStepOnce(
  attempt: Attempt,
  step: Step,
  send: () => SagaGenerator<boolean>,
): SagaGenerator<boolean> {
  if (attempt.accepted.has(step)) return true;
  // The first step of a payment spends its voucher.
  const spendsVoucher = attempt.refund !== undefined && attempt.accepted.size === 0;
  let isAccepted: boolean | undefined;
  try {
    isAccepted = yield* send();
    if (isAccepted) attempt.accepted.add(step);
    return isAccepted;
  } finally {
    // Without a response, the backend may have accepted it.
    if (spendsVoucher && isAccepted !== false) unsettled = { attempt, step };
    emit();
  }
}
