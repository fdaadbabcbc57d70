import { createReducer, type ActionsOf } from '@/core/createReducer';
import type * as actions from './actions';
import { changeBriefing } from './appointment/briefing';
import { type AgencyHours, requestsInitialState, type RequestsState } from './state';
import type { LocalRequestStatusModel } from './statuses/requestStatus';
import { uploadTransitions } from './uploads/transitions';

const noAppointment: NonNullable<RequestsState['appointmentRequest']> = {
  briefing: {},
  hours: { data: [], load: false },
};

/** Ignores slots that arrive after the form was closed. */
const endHours = ({ appointmentRequest: held }: RequestsState, hours: Omit<AgencyHours, 'load'>) =>
  held?.hours.load ? { appointmentRequest: { ...held, hours: { ...hours, load: false } } } : {};

const addPending = (
  pending: LocalRequestStatusModel | undefined,
  { localRequestsStatus: held }: RequestsState,
) => (pending ? { localRequestsStatus: [...held, pending] } : {});

export const requestReducer = createReducer<RequestsState, ActionsOf<typeof actions>>(requestsInitialState, {
  ...uploadTransitions,

  SEND_REQUEST_SUCCESS: addPending,
  SET_RESPONSE_MISSING: (isResponseMissing) => ({ isResponseMissing }),
  POST_DELETE_ACCOUNT_SUCCESS: addPending,
  GET_SYNC_REQUESTS_STATUS_SUCCESS: (syncRequestsStatus) => ({ syncRequestsStatus }),
  CLEAN_LOCAL_REQUEST_STATUS: (localRequestsStatus) => ({ localRequestsStatus }),

  ADD_PRIVACY_FLAGS: (privacyFlags) => ({ privacyFlags }),
  EDIT_PRIVACY_FLAGS: (changed, { privacyFlags }) => ({ privacyFlags: { ...privacyFlags, ...changed } }),
  REMOVE_PRIVACY_FLAGS: () => ({ privacyFlags: undefined }),

  SET_APPOINTMENT_REQUEST: (changed, { appointmentRequest: held = noAppointment }) => ({
    appointmentRequest: { ...held, briefing: changeBriefing(held.briefing, changed) },
  }),
  RESET_APPOINTMENT_REQUEST: () => ({ appointmentRequest: undefined }),
  GET_AGENCY_HOURS_LOADING: (_, { appointmentRequest: held = noAppointment }) => ({
    appointmentRequest: { ...held, hours: { data: [], load: true } },
  }),
  GET_AGENCY_HOURS_SUCCESS: (slots, state) => endHours(state, { data: slots }),
  GET_AGENCY_HOURS_ERROR: (_, state) => endHours(state, { data: [], hasFailed: true }),
});
