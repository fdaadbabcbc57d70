import { AppointmentType } from '@/core/analytics/profile';
import type { AppointmentParams } from '@/core/navigation/routeParams';
import type { RootState } from '@/core/state';
import {
  postAgencyPhoneRequestLoading,
  postAgencyRequestLoading,
  postUserRequestLoadingAction,
} from '../actions/appointment';
import { getAvailableHours, getBriefing } from '../selectors';
import { calculateAgencyRequestHour } from './hours';

const posts = {
  [AppointmentType.agency]: postAgencyRequestLoading,
  [AppointmentType.phone]: postAgencyPhoneRequestLoading,
};

/** Creates the action that sends the appointment. Undefined while no time is chosen. */
export const getConfirmation = (state: RootState, params: AppointmentParams) => {
  const { type = 'agency', appointmentType, externalAgencyCode } = params;
  const briefing = getBriefing(state);
  if (!appointmentType || !briefing?.time) return undefined;
  if (type === 'user') return postUserRequestLoadingAction(briefing);

  const hour = calculateAgencyRequestHour({
    possibleHoursSlots: getAvailableHours(state)?.data ?? [],
    appointmentType,
    selectedTime: briefing.time,
  });
  const { type: topic, day } = briefing;
  return posts[appointmentType]({ topic, day, hour, agencyCode: externalAgencyCode });
};
