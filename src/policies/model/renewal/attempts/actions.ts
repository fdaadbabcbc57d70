import type { PressedButton } from '../../additionalInfo/additionalInfo';
import * as types from '../actionTypes';
import { type AttemptKind, getAttemptId, type Step, type Voucher } from './state';

/**
 * Continues an earlier attempt if the backend has accepted any of its steps, or may have, with the voucher that
 * they have spent. Starts over only if the earlier attempt had no voucher and this one has.
 */
export const startAttempt = (kind: AttemptKind, button: PressedButton, refund?: string) =>
  ({ type: types.START_ATTEMPT, payload: { id: getAttemptId(kind, button), kind, refund } }) as const;

export const sendStep = (id: string, step: Step, vouchers: Voucher[]) =>
  ({ type: types.SEND_STEP, payload: { id, step, vouchers } }) as const;

/** The backend has responded. Without a response, the step may have been accepted. */
export const endStep = (id: string, step: Step, isAccepted: boolean) =>
  ({ type: types.END_STEP, payload: { id, step, isAccepted } }) as const;

export const finishAttempt = (id: string) => ({ type: types.FINISH_ATTEMPT, payload: id }) as const;

/** The vouchers that are left tell whether a step without a response was accepted. */
export const settleAttempt = (vouchers: Voucher[]) =>
  ({ type: types.SETTLE_ATTEMPT, payload: vouchers }) as const;

/** A customer who logs in again can finish a payment. Another one must not find it. */
export const keepAttemptsOf = (clientCode?: string) =>
  ({ type: types.KEEP_ATTEMPTS_OF, payload: clientCode }) as const;
