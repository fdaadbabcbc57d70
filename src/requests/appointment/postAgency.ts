import { select, type SagaGenerator } from 'typed-redux-saga';
import { ensureCustomer } from '@/access/customer/ensureCustomer';
import { getUserInformation } from '@/access/selectors';
import { Analytics } from '@/core/analytics/analytics';
import { AppointmentType } from '@/core/analytics/profile';
import { ApiPaths } from '@/core/backend/apiPaths';
import { fetchOrThrow } from '@/core/backend/fetchOrThrow';
import { isRequired } from '@/core/validators/isRequired';
import { success } from '@/ui/modals/withLoadingModal';
import type { postAgencyPhoneRequestLoading, postAgencyRequestLoading } from '../actions/appointment';
import { sendForm } from '../sending/sendForm';
import { getAppointmentParams } from './appointmentParams';
import { closeAppointment } from './closeAppointment';

type Action = ReturnType<typeof postAgencyRequestLoading | typeof postAgencyPhoneRequestLoading>;

const calls = {
  POST_AGENCY_REQUEST_LOADING: { apiPath: ApiPaths.postAgencyRequest, kind: AppointmentType.agency },
  POST_AGENCY_PHONE_REQUEST_LOADING: {
    apiPath: ApiPaths.postAgencyRequestByPhone,
    kind: AppointmentType.phone,
  },
};

/** Requests an appointment with an agency, or a call by it. */
export function* postAgency({ type, payload: appointment }: Action): SagaGenerator<void> {
  const { apiPath, kind } = calls[type];

  yield* sendForm<{ OperationResult?: boolean }>({
    *send() {
      const user = (yield* ensureCustomer()) ?? isRequired('user');
      const params = getAppointmentParams(user, appointment);
      return yield* fetchOrThrow({ apiPath, method: 'post', params }, { auth: false });
    },
    isAccepted: ({ OperationResult }) => OperationResult === true,
    *onSuccess() {
      closeAppointment();
      const ownAgencyCode = (yield* select(getUserInformation))?.agencyCode;
      Analytics.profile.onBriefingRequest(false, appointment.agencyCode || ownAgencyCode || '', kind);
    },
    showSuccess: success(),
  });
}
