import { select, type SagaGenerator } from 'typed-redux-saga';
import { getUserInformation } from '@/access/selectors';
import { Analytics } from '@/core/analytics/analytics';
import { ReservationType } from '@/core/analytics/request';
import { ApiPaths } from '@/core/backend/apiPaths';
import { fetchOrThrow } from '@/core/backend/fetchOrThrow';
import { MedalliaFacadeNative } from '@/core/feedback/medalliaFacadeNative';
import { closeScreens } from '@/core/navigation/navigator';
import { Screens } from '@/core/navigation/screens';
import type { RootState } from '@/core/state';
import { sendFormWithFiles } from '@/requests/sending/sendFormWithFiles';
import { failure, success } from '@/ui/modals/withLoadingModal';
import { type BookingResponse, getErrorParams, isAccepted } from '../bookingResponse';
import { isStay } from '../models/bookingFlow';
import { buildBookingParams } from './buildBookingParams';

export function* postBookingForm(): SagaGenerator<void> {
  const user = yield* select(getUserInformation);
  const { flow, form } = yield* select(({ booking }: RootState) => booking);
  if (!user || !flow) return;
  const kind = isStay(flow) ? ReservationType.recovery : ReservationType.visit_exam;
  Analytics.request.onSendMedicalRequestReservationClick(kind);

  yield* sendFormWithFiles<BookingResponse>({
    send: (SessionId) =>
      fetchOrThrow({
        apiPath: ApiPaths.postBookingForm,
        method: 'post',
        params: buildBookingParams(user, flow, form, SessionId),
      }),
    isAccepted,
    // Close the form before the success modal opens, so that it can't be sent twice, however the modal is
    // dismissed.
    *onSuccess() {
      closeScreens(Screens.bookingSummary, Screens.bookingDetails);
    },
    showSuccess: success({
      modalProps: { type: 'default' },
      action: () => {
        Analytics.request.onOkSendMedicalRequestClick(kind);
        MedalliaFacadeNative.openMedalliaFromEvent('show_medallia_booking');
      },
    }),
    showError: (response) => failure(getErrorParams(response)),
  });
}
