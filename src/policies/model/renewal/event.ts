import { select, type SagaGenerator } from 'typed-redux-saga';
import { ensureContractKeys } from '@/access/customer/ensureCustomer';
import { getUserInformation } from '@/access/selectors';
import { ApiPaths } from '@/core/backend/apiPaths';
import { fetchOrThrow } from '@/core/backend/fetchOrThrow';
import type { RootState } from '@/core/state';
import { AdditionalInfoModel, type PressedButton } from '../additionalInfo/additionalInfo';
import { runStepOnce, type Attempt } from './attempts';

/** Renewals of employees aren't registered with an event. */
export const isForEmployee = (state: RootState) => getUserInformation(state)?.isDefaultAgency;

/** Builds the event now, because the contract keys may have loaded after the press. */
function* buildEvent({ info, id }: PressedButton, refund?: string) {
  const user = yield* ensureContractKeys();
  return user && new AdditionalInfoModel(info, user, id).requests?.renew?.(refund);
}

/** Registers a renewal, which spends its voucher. */
export function* register(button: PressedButton, attempt: Attempt): SagaGenerator<boolean> {
  if (yield* select(isForEmployee)) return true;
  const params = yield* buildEvent(button, attempt.refund);
  return yield* runStepOnce(attempt, 'event', function* () {
    const { Success } = yield* fetchOrThrow<{ Success?: boolean }>({
      apiPath: ApiPaths.sendMngQuotation,
      method: 'post',
      params,
    });
    return Success === true;
  });
}
