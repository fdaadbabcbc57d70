import { select, type SagaGenerator } from 'typed-redux-saga';
import { getAgency } from '@/access/selectors';
import type { ApiParams } from '@/core/backend/apiParams';
import { fetchOrThrow } from '@/core/backend/fetchOrThrow';
import { isEmployee } from '@/core/configuration/employees';
import type { RootState } from '@/core/state';
import type { PressedButton } from '../additionalInfo/additionalInfo';
import { findAttempt, runStepOnce, type Attempt } from './attempts';
import { getVoucherCents, isVoucherSpent } from './vouchers';

/** Renewals of employees aren't registered with an event. */
export const isForEmployee = (state: RootState) => isEmployee(getAgency(state)?.agencyCode);

/** Registers a renewal, which spends its voucher. */
export function* register(apiParams: ApiParams, attempt: Attempt): SagaGenerator<boolean> {
  if (yield* select(isForEmployee)) return true;
  return yield* runStepOnce(attempt, 'event', function* () {
    attempt.centsBefore = yield* select(getVoucherCents);
    const { Success } = yield* fetchOrThrow<{ Success?: boolean }>(apiParams);
    return Success === true;
  });
}

/**
 * If the response to a renewal event was lost, checks whether its voucher was spent. If so, the event counts
 * as accepted and isn't sent again.
 */
export function* recoverUnconfirmedEvent(button: PressedButton): SagaGenerator<void> {
  const earlier = findAttempt('renewal', button);
  if (earlier?.unconfirmed === 'event' && earlier.refund && (yield* isVoucherSpent(earlier))) {
    earlier.accepted.add('event');
    earlier.unconfirmed = undefined;
  }
}
