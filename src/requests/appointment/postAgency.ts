import type { SagaGenerator } from 'typed-redux-saga';
import { Analytics } from '@/core/analytics/analytics';
import { AppointmentType } from '@/core/analytics/profile';
import { fetchOrThrow } from '@/core/backend/fetchOrThrow';
import { success } from '@/ui/modals/withLoadingModal';
import type { postAgencyPhoneRequestLoading, postAgencyRequestLoading } from '../actions/appointment';
import { sendForm } from '../sending/sendForm';
import { closeAppointment } from './closeAppointment';

type Appointment = ReturnType<typeof postAgencyRequestLoading | typeof postAgencyPhoneRequestLoading>;

const kinds: Record<Appointment['type'], AppointmentType> = {
  POST_AGENCY_REQUEST_LOADING: AppointmentType.agency,
  POST_AGENCY_PHONE_REQUEST_LOADING: AppointmentType.phone,
};

/** Requests an appointment with an agency, or a call by it. */
export function* postAgency({ type, apiParams }: Appointment): SagaGenerator<void> {
  yield* sendForm<{ OperationResult?: boolean }>({
    send: () => fetchOrThrow(apiParams, { auth: false }),
    isAccepted: ({ OperationResult }) => OperationResult === true,
    *onSuccess() {
      closeAppointment();
      Analytics.profile.onBriefingRequest(false, apiParams.params.CodiceAgenzia ?? '', kinds[type]);
    },
    showSuccess: success(),
  });
}
