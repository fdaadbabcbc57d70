import { ApiPaths } from '@/core/backend/apiPaths';
import {
  GET_AGENCY_HOURS_ERROR,
  GET_AGENCY_HOURS_LOADING,
  GET_AGENCY_HOURS_SUCCESS,
  POST_AGENCY_PHONE_REQUEST_LOADING,
  POST_AGENCY_REQUEST_LOADING,
  POST_USER_REQUEST_LOADING,
  RESET_APPOINTMENT_REQUEST,
  SET_APPOINTMENT_REQUEST,
} from '../actionTypes';
import type { Appointment } from '../appointment/appointmentParams';
import type { Briefing } from '../appointment/briefing';

export const setAppointmentRequest = <Field extends keyof Briefing>(field: Field, value: Briefing[Field]) =>
  ({ type: SET_APPOINTMENT_REQUEST, payload: { [field]: value } as Briefing }) as const;

export const resetAppointmentRequest = () => ({ type: RESET_APPOINTMENT_REQUEST }) as const;

/** `day` has the format "YYYY-MM-DD". */
export const getAgencyHoursLoading = (CodiceAgenzia: string | undefined, day: string) =>
  ({
    type: GET_AGENCY_HOURS_LOADING,
    apiParams: { apiPath: ApiPaths.getAgencyHours, method: 'get', params: { CodiceAgenzia, Data: day } },
  }) as const;

export const getAgencyHoursSuccess = (slots: string[]) =>
  ({ type: GET_AGENCY_HOURS_SUCCESS, payload: slots }) as const;

export const getAgencyHoursError = () => ({ type: GET_AGENCY_HOURS_ERROR }) as const;

export const postAgencyRequestLoading = (appointment: Appointment) =>
  ({ type: POST_AGENCY_REQUEST_LOADING, payload: appointment }) as const;

export const postAgencyPhoneRequestLoading = (appointment: Appointment) =>
  ({ type: POST_AGENCY_PHONE_REQUEST_LOADING, payload: appointment }) as const;

export const postUserRequestLoadingAction = (briefing: Briefing) =>
  ({ type: POST_USER_REQUEST_LOADING, payload: briefing }) as const;
