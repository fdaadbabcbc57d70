import { put, select, type SagaGenerator } from 'typed-redux-saga';
import { ensureCustomer } from '@/access/customer/ensureCustomer';
import { getUserInformation } from '@/access/selectors';
import { Analytics } from '@/core/analytics/analytics';
import { OpenAccidentType } from '@/core/analytics/insurance';
import { InsuranceTypes } from '@/core/kinds/insuranceTypes';
import { REQUEST_MAP, type RequestType } from '@/core/kinds/requestTypes';
import { navigateTo } from '@/core/navigation/navigator';
import { Screens } from '@/core/navigation/screens';
import { type ShowResult, failure, loadBehindModal, success } from '@/ui/modals/withLoadingModal';
import { type sendRequest, sendRequestSuccess } from '../actions/sending';
import { getSyncRequestsStatusLoadingAction } from '../actions/statuses';
import { LocalRequestStatusModel } from '../statuses/requestStatus';
import { showRequestAlreadyMade } from '../statuses/showRequestAlreadyMade';
import type { AgencyRequest } from './agencyRequest';
import { getRequestCall } from './getRequestCall';
import { alreadyMade, postRequest } from './postRequest';
import { sendFormWithFiles } from './sendFormWithFiles';

/** The phone doesn't remember these requests. Only the backend's list can block a second one. */
const notRemembered: RequestType[] = ['open_accident_other', 'edit_personal_data'];

const getPending = ({ requestType, employeeRequestType, insuranceNumber }: AgencyRequest, agencyCode = '') =>
  agencyCode && !employeeRequestType && !notRemembered.includes(requestType)
    ? new LocalRequestStatusModel(requestType, agencyCode, insuranceNumber)
    : undefined;

const claimKinds: Partial<Record<InsuranceTypes, OpenAccidentType>> = {
  [InsuranceTypes.auto]: OpenAccidentType.otherAuto,
  [InsuranceTypes.travel]: OpenAccidentType.otherTravel,
  [InsuranceTypes.home]: OpenAccidentType.otherHome,
};

const confirm =
  ({ requestType: type, employeeRequestType, action }: AgencyRequest): ShowResult =>
  () =>
    navigateTo(Screens.sentRequest, {
      type,
      requestType: type === 'edit_contact_data' ? 'editContact' : 'default',
      employeeRequestType,
      action,
    });

/** Sends a request to an agency, with the files of the active form. */
export function* startRequest({ payload: request }: ReturnType<typeof sendRequest>): SagaGenerator<void> {
  const user = (yield* select(getUserInformation)) ?? (yield* loadBehindModal(ensureCustomer));
  if (!user) {
    failure()();
    return;
  }
  const isClaim = request.requestType === 'open_accident_other';
  const { accidentType, insuranceType = InsuranceTypes.other, onSent } = request;
  const kind = claimKinds[insuranceType] ?? OpenAccidentType.otherFamily;

  yield* sendFormWithFiles({
    send: (SessionId) => postRequest(request, getRequestCall(request, user, SessionId)),
    isAccepted: ({ Success }) => Success === true,
    *onSuccess({ accidentNumber = '' }) {
      onSent?.();
      yield* put(sendRequestSuccess(getPending(request, request.CodiceAgenzia || user.agencyCode)));
      yield* put(getSyncRequestsStatusLoadingAction());
      if (isClaim) Analytics.insurance.openAccidentConfirm(kind, accidentNumber);
    },
    showSuccess: isClaim
      ? success({ modalProps: { type: 'openAccident', userName: user.displayName, accidentType } })
      : confirm(request),
    showError: (response) =>
      response === alreadyMade ? () => showRequestAlreadyMade(REQUEST_MAP[request.requestType]) : failure(),
  });
}
