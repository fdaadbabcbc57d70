import { put, type SagaGenerator } from 'typed-redux-saga';
import { Analytics } from '@/core/analytics/analytics';
import { AnalayticsInsEvent } from '@/core/analytics/insurance';
import { fetchAnswer } from '@/core/backend/fetchAnswer';
import { postEncryptLoading } from '@/core/encryption/actions';
import { failure, success, withLoadingModal, type Ending } from '@/ui/modals/withLoadingModal';
import { needInsuranceDetail } from '../openPolicy/needInsuranceDetail';
import type { sendQuotationLoading } from './actions';
import { endAttempt } from './attempts';
import { resetCacheInsurance } from './resetCacheInsurance';

type Action = ReturnType<typeof sendQuotationLoading>;

/** Asks for the price of a renewal, behind the loading modal of whoever calls it. */
export function* askForPrice({ payload: key, apiParams }: Action): SagaGenerator<Ending> {
  const detail = key && (yield* needInsuranceDetail(key));
  if (!detail) return failure();

  yield* put(
    postEncryptLoading(key, (ID) =>
      Analytics.insurance.insuranceEvent(ID, detail.annualPrize, AnalayticsInsEvent.askRenewal),
    ),
  );
  const { Success } = yield* fetchAnswer<{ Success?: boolean }>(apiParams);
  if (Success !== true) return failure();

  endAttempt('price', key);
  yield* resetCacheInsurance(key);
  return success();
}

export function* sendQuotation(action: Action) {
  yield* withLoadingModal(() => askForPrice(action));
}
