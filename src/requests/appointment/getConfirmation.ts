import { AppointmentType } from '@/core/analytics/profile';
import type { AppointmentParams } from '@/core/navigation/routeParams';
import type { RootState } from '@/core/state';
import {
  postAgencyPhoneRequestLoading,
  postAgencyRequestLoading,
  postUserRequestLoadingAction,
} from '../actions/appointment';
import { getAgencyHours, getBriefing } from '../selectors';
import { calculateAgencyRequestHour } from './hours';

const posts = {
  [AppointmentType.agency]: postAgencyRequestLoading,
  [AppointmentType.phone]: postAgencyPhoneRequestLoading,
};

/** What sends the appointment as it stands; nothing while it has no time. */
export const getConfirmation = (state: RootState, params: AppointmentParams) => {
  const { type = 'agency', appointmentType, externalAgencyCode } = params;
  const briefing = getBriefing(state);
  if (!appointmentType || !briefing?.time) return undefined;
  if (type === 'user') return postUserRequestLoadingAction({ state, briefing });

  const hour = calculateAgencyRequestHour({
    possibleHoursSlots: getAgencyHours(state)?.data ?? [],
    appointmentType,
    selectedTime: briefing.time,
  });
  return posts[appointmentType](state, briefing.type, briefing.day, hour, externalAgencyCode);
};
