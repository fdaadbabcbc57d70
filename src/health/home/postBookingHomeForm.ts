import { select, type SagaGenerator } from 'typed-redux-saga';
import { getUserInformation } from '@/access/selectors';
import { Analytics } from '@/core/analytics/analytics';
import { ApiPaths } from '@/core/backend/apiPaths';
import { fetchOrThrow } from '@/core/backend/fetchOrThrow';
import { closeScreens } from '@/core/navigation/navigator';
import { Screens } from '@/core/navigation/screens';
import type { RootState } from '@/core/state';
import { localeManager } from '@/core/texts/localeManager';
import { getInsuranceDetailLoadingAction } from '@/policies/model/actions';
import { getOrFetchDetail } from '@/policies/model/openPolicy/getOrFetchDetail';
import { sendFormWithFiles } from '@/requests/sending/sendFormWithFiles';
import { failure, success } from '@/ui/modals/withLoadingModal';
import type { postBookingHomeFormLoadingAction } from '../booking/actions';
import { getProfessionalLabelFromType } from './homeForm';
import { getParametersForHomeForm } from './getParametersForHomeForm';

interface Response {
  Success?: boolean;
  DescrizioneErrore?: string;
}

/** Sends the request for a craftsman for the home of a policy. */
export function* postBookingHomeForm({
  payload: insuranceKey,
}: ReturnType<typeof postBookingHomeFormLoadingAction>): SagaGenerator<void> {
  const user = yield* select(getUserInformation);
  const { homeForm } = yield* select(({ booking }: RootState) => booking);
  if (!user) return;
  const profession = localeManager(getProfessionalLabelFromType(homeForm));
  Analytics.request.onHomeSendRequestPress(profession);

  yield* sendFormWithFiles<Response>({
    *send(SessionId) {
      const policy = yield* getOrFetchDetail(getInsuranceDetailLoadingAction(insuranceKey));
      return yield* fetchOrThrow<Response>({
        apiPath: ApiPaths.postBookingHomeForm,
        method: 'post',
        params: getParametersForHomeForm(user, policy, homeForm, SessionId),
      });
    },
    isAccepted: ({ Success }) => Success === true,
    // Close the form before the success modal opens, so that it can't be sent twice, however the modal is
    // dismissed.
    *onSuccess() {
      closeScreens(Screens.bookingHomeProfessionalSummary, Screens.bookingHomeProfessional);
    },
    showSuccess: success({
      modalProps: { type: 'default' },
      action: () => Analytics.request.onHomeSendRequestConfirmPress(profession),
    }),
    showError: (response) =>
      failure(response && { title: response.DescrizioneErrore || localeManager('loyalties.genericError') }),
  });
}
