import { put, select, type SagaGenerator } from 'typed-redux-saga';
import { getAgency } from '@/access/selectors';
import { Analytics } from '@/core/analytics/analytics';
import type { ApiParams } from '@/core/backend/apiParams';
import { fetchAnswer } from '@/core/backend/fetchAnswer';
import { isEmployee } from '@/core/configuration/employees';
import { postEncryptLoading } from '@/core/encryption/actions';
import { closeScreens } from '@/core/navigation/navigator';
import { Screens } from '@/core/navigation/screens';
import type { RootState } from '@/core/state';
import { failure, success, withLoadingModal, type Ending } from '@/ui/modals/withLoadingModal';
import { getAdditionalInfo } from '../selectors/slice';
import { sendQuotationLoading, type sendMngQuotationLoading } from './actions';
import { endAttempt, resumeAttempt, takeOnce, type Attempt } from './attempts';
import { askForPrice } from './sendQuotation';
import { getWriter, notSent, sendSummaries } from './sendSummaries';

type Action = ReturnType<typeof sendMngQuotationLoading>;

const isForEmployee = (state: RootState) => isEmployee(getAgency(state)?.agencyCode);

/** Employees renew without the event. */
function* register(apiParams: ApiParams, attempt: Attempt): SagaGenerator<boolean> {
  if (yield* select(isForEmployee)) return true;
  return yield* takeOnce(attempt, 'event', function* () {
    const { Success } = yield* fetchAnswer<{ Success?: boolean }>(apiParams);
    return Success === true;
  });
}

function* requestPrice({ apiParams }: Action): SagaGenerator<Ending> {
  // Made first: during the event another button may be pressed.
  const request = yield* select(sendQuotationLoading);
  if (!request.payload || !request.apiParams.params) return failure();

  const isRegistered = yield* register(apiParams, resumeAttempt('price', request.payload));
  return isRegistered ? yield* askForPrice(request) : failure();
}

function* renewByTransfer({ payload: { discount, refund }, apiParams }: Action): SagaGenerator<Ending> {
  const additionalInfo = yield* select(getAdditionalInfo);
  const write = getWriter(additionalInfo);
  if (!additionalInfo || !write) return notSent();

  const { id, renew } = additionalInfo;
  const attempt = resumeAttempt('renewal', id, { discount, refund });
  if (!(yield* register(apiParams, attempt))) return failure();
  if (!(yield* sendSummaries(write, attempt, !(yield* select(isForEmployee))))) return notSent();
  endAttempt('renewal', id);

  const premium = renew?.annualPrize ?? '';
  yield* put(
    postEncryptLoading(id, (ID) => Analytics.insurance.onSendEmailBriefSuccess(ID, premium, premium)),
  );
  return success({ action: () => closeScreens(Screens.paymentRenewal, Screens.discoverRenewal) });
}

/** Renews a policy by transfer, or asks for the price of its renewal. */
export function* sendMngQuotation(action: Action) {
  yield* withLoadingModal(() => (action.payload.quotation ? requestPrice(action) : renewByTransfer(action)));
}
