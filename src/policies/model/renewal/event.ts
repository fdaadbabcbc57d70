import { select, type SagaGenerator } from 'typed-redux-saga';
import { getAgency } from '@/access/selectors';
import type { ApiParams } from '@/core/backend/apiParams';
import { fetchOrThrow } from '@/core/backend/fetchOrThrow';
import { isEmployee } from '@/core/configuration/employees';
import type { RootState } from '@/core/state';
import { runStepOnce, type Attempt } from './attempts';

/** Renewals of employees aren't registered with an event. */
export const isForEmployee = (state: RootState) => isEmployee(getAgency(state)?.agencyCode);

/** Registers a renewal, which spends its voucher. */
export function* register(apiParams: ApiParams, attempt: Attempt): SagaGenerator<boolean> {
  if (yield* select(isForEmployee)) return true;
  return yield* runStepOnce(attempt, 'event', function* () {
    const { Success } = yield* fetchOrThrow<{ Success?: boolean }>(apiParams);
    return Success === true;
  });
}
