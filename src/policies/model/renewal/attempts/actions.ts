import type { PressedButton } from '../../additionalInfo/additionalInfo';
import type { RefundModel } from '../../refunds/refund';
import * as types from '../actionTypes';
import { type AttemptKind, getAttemptId, type Step } from './state';

/**
 * Continues an earlier attempt if the backend has accepted any of its steps, or may have, with the voucher that
 * they have spent. Starts over only if the earlier attempt had no voucher and this one has.
 */
export const startAttempt = (kind: AttemptKind, button: PressedButton, refund?: string) =>
  ({ type: types.START_ATTEMPT, payload: { id: getAttemptId(kind, button), kind, refund } }) as const;

export const finishAttempt = (id: string) => ({ type: types.FINISH_ATTEMPT, payload: id }) as const;

export const sendStep = (id: string, step: Step, vouchers: RefundModel[]) =>
  ({ type: types.SEND_STEP, payload: { id, step, vouchers } }) as const;

export const acceptStep = (id: string, step: Step) =>
  ({ type: types.ACCEPT_STEP, payload: { id, step } }) as const;

export const rejectStep = (id: string, step: Step) =>
  ({ type: types.REJECT_STEP, payload: { id, step } }) as const;

/** The request has failed, but the backend may have accepted the step all the same. */
export const loseStep = (id: string) => ({ type: types.LOSE_STEP, payload: id }) as const;
