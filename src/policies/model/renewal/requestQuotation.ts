import { put, select, type SagaGenerator } from 'typed-redux-saga';
import { Analytics } from '@/core/analytics/analytics';
import { AnalayticsInsEvent } from '@/core/analytics/insurance';
import { ApiPaths } from '@/core/backend/apiPaths';
import { fetchOrThrow } from '@/core/backend/fetchOrThrow';
import { postEncryptLoading } from '@/core/encryption/actions';
import { failure, success, type ShowResult } from '@/ui/modals/withLoadingModal';
import { getInsurancesButtonsLoadingAction } from '../actions/lists';
import { getInsuranceIdsButtonsAPI } from '../lists/order';
import { ensureInsuranceDetail } from '../openPolicy/ensureInsuranceDetail';
import { getAdditionalInfo, getInsurances } from '../selectors/slice';
import { finishAttempt } from './attempts/actions';
import { resumeAttempt } from './attempts/resumeAttempt';
import { register } from './event';
import { resetCacheInsurance } from './resetCacheInsurance';

/** Registers that the customer wants to renew, and requests the price. */
export function* requestQuotation(): SagaGenerator<ShowResult> {
  const additionalInfo = yield* select(getAdditionalInfo);
  if (!additionalInfo?.requests?.quotation) return failure();
  const { id: key, requests } = additionalInfo;
  const attempt = yield* resumeAttempt('price', additionalInfo);
  if (!(yield* register(additionalInfo, attempt))) return failure();

  const detail = yield* ensureInsuranceDetail(key);
  if (!detail) return failure();
  yield* put(
    postEncryptLoading(key, (ID) =>
      Analytics.insurance.insuranceEvent(ID, detail.annualPrize, AnalayticsInsEvent.askRenewal),
    ),
  );

  const apiParams = { apiPath: ApiPaths.sendQuotation, method: 'post', params: requests.quotation } as const;
  const { Success } = yield* fetchOrThrow<{ Success?: boolean }>(apiParams);
  if (Success !== true) {
    // The request may have succeeded earlier, with its response lost. Reloading the buttons shows that.
    const policies = yield* select(getInsurances);
    yield* put(getInsurancesButtonsLoadingAction(getInsuranceIdsButtonsAPI(policies)));
    return failure();
  }

  yield* put(finishAttempt(attempt.id));
  yield* resetCacheInsurance(key);
  return success();
}
