/*
 * Registers a renewal with the backend at most once per accepted attempt: `register` answers true
 * when nothing is left to do, and otherwise leaves sending and bookkeeping to `runStepOnce`.
 */
import { select, type SagaGenerator } from 'typed-redux-saga';
import { ensureContractKeys } from '@/access/customer/ensureCustomer';
import { getUserInformation } from '@/access/selectors';
import { ApiPaths } from '@/core/backend/apiPaths';
import { fetchOrThrow } from '@/core/backend/fetchOrThrow';
import type { RootState } from '@/core/state';
import type { PressedButton } from '../additionalInfo/additionalInfo';
import { getRenewRequest } from '../additionalInfo/requests/renew';
import { runStepOnce } from './attempts/runStepOnce';
import type { Attempt } from './attempts/state';

/** Renewals of employees aren't registered with an event. */
export const isForEmployee = (state: RootState) => getUserInformation(state)?.isDefaultAgency;

/** Registers a renewal, which spends its voucher. Fails without the contract keys, which the event needs. */
export function* register(
  { info: { type, additionalInfo: info }, id: key }: PressedButton,
  attempt: Attempt,
): SagaGenerator<boolean> {
  if (attempt.accepted.includes('event') || (yield* select(isForEmployee))) return true;
  const user = yield* ensureContractKeys();
  // Only a missing list stops the renewal. An empty one, from a customer who has no contract keys,
  // passes.
  if (!user?.knmnv) return false;
  const params = getRenewRequest({ type, info, user, key }, attempt.refund);
  return yield* runStepOnce(attempt, 'event', function* () {
    const { Success } = yield* fetchOrThrow<{ Success?: boolean }>({
      apiPath: ApiPaths.sendMngQuotation,
      method: 'post',
      params,
    });
    // May be undefined. `runStepOnce` then throws instead of recording a rejection, since the
    // voucher may be spent.
    return Success;
  });
}
