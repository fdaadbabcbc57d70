/*
 * Builds the actions for the customer's profile, consents, passwords and one backend parameter.
 * Some loading actions describe their whole request in `apiParams`; the CCE preference and the
 * password change carry only a payload, so their handler has to put the request together.
 * Responses typed `unknown` are passed on unchecked, and a reader must narrow them before use.
 */
import { ApiPaths } from '@/core/backend/apiPaths';
import {
  CHANGE_PASSWORD_LOADING,
  CHANGE_PASSWORD_SUCCESS,
  EDIT_USER_PROFILE_ERROR,
  EDIT_USER_PROFILE_LOADING,
  EDIT_USER_PROFILE_SUCCESS,
  GET_CONSENTS_ERROR,
  GET_CONSENTS_LOADING,
  GET_CONSENTS_SUCCESS,
  GET_MEDICINE_ACCESS_LOADING,
  GET_MEDICINE_ACCESS_SUCCESS,
  POST_UPDATE_CCE_PREFERENCE_LOADING,
  POST_UPDATE_CCE_PREFERENCE_SUCCESS,
  RESET_PASSWORD_LOADING,
  RESET_PASSWORD_SUCCESS,
} from '../actionTypes';
import type { ClientRecord } from '../models/clientRecord';
import type { PrivacyFlags } from '../models/privacyFlags';

/**
 * One object serves twice: `params` goes out with the call, and `payload` tells readers of the
 * action which values were submitted. Both are the same reference, so the fields mustn't be
 * changed after the dispatch.
 */
export const editUserProfileLoadingAction = (fields: ClientRecord) =>
  ({
    type: EDIT_USER_PROFILE_LOADING,
    payload: fields,
    apiParams: { apiPath: ApiPaths.postEditClientProfile, method: 'post', params: fields },
  }) as const;

export const editUserProfileSuccessAction = () => ({ type: EDIT_USER_PROFILE_SUCCESS }) as const;
/** `noResponse`: the response was lost, so the backend may have stored the change all the same. */
export const editUserProfileErrorAction = (reason: 'rejected' | 'noResponse') =>
  ({ type: EDIT_USER_PROFILE_ERROR, payload: reason }) as const;

export const getConsentsLoadingAction = () =>
  ({ type: GET_CONSENTS_LOADING, apiParams: { apiPath: ApiPaths.getClientByClientCode } }) as const;

export const getConsentsSuccessAction = (consents: PrivacyFlags) =>
  ({ type: GET_CONSENTS_SUCCESS, payload: consents }) as const;

export const getConsentsErrorAction = () => ({ type: GET_CONSENTS_ERROR }) as const;

/**
 * The payload is the choice itself, so false means a declined consent and not a failed call.
 */
export const postUpdateCCEPreferenceLoadingAction = (consent: boolean) =>
  ({ type: POST_UPDATE_CCE_PREFERENCE_LOADING, payload: consent }) as const;

export const postUpdateCCEPreferenceSuccess = (consent: boolean) =>
  ({ type: POST_UPDATE_CCE_PREFERENCE_SUCCESS, payload: consent }) as const;

export const changePasswordLoadingAction = (passwords: { OldPwd: string; NewPwd: string }) =>
  ({ type: CHANGE_PASSWORD_LOADING, payload: passwords }) as const;

export const changePasswordSuccessAction = (response: unknown) =>
  ({ type: CHANGE_PASSWORD_SUCCESS, payload: response }) as const;

interface RecoveryRequest {
  /** Plain text: it is encrypted before it is sent. */
  Email: string;
  /**
   * Both codes are optional for the compiler, so a request with the email alone is accepted here.
   */
  CodiceFiscale?: string;
  PartitaIva?: string;
  /** Serial number of an agent who demonstrates the recovery with demo data. */
  isTest?: string;
}

/**
 * The fields are picked by name: a property added to `RecoveryRequest` isn't sent until it is
 * listed here as well. An omitted code stays in `params` as undefined. `Email` leaves this
 * function as it came in, so the encryption has to happen between this action and the call.
 */
export const resetPasswordLoadingAction = ({ Email, CodiceFiscale, PartitaIva, isTest }: RecoveryRequest) =>
  ({
    type: RESET_PASSWORD_LOADING,
    apiParams: {
      apiPath: ApiPaths.resetPassword,
      method: 'post',
      params: { Email, CodiceFiscale, PartitaIva, Processo: 'RESET_PWD_CIAM', isTest },
    },
  }) as const;

export const resetPasswordSuccessAction = (response: unknown) =>
  ({ type: RESET_PASSWORD_SUCCESS, payload: response }) as const;

export const getAccessMedicineLoadingAction = () =>
  ({
    type: GET_MEDICINE_ACCESS_LOADING,
    apiParams: {
      apiPath: ApiPaths.getAccessMedicine,
      // The backend expects this escaped name, including the blank at its end.
      params: { KeyList: 'PARAMETRI', KeyParameter: 'Forza%20Campagna%20Telemedicina%20App ' },
    },
  }) as const;

export const getAccessMedicineSuccessAction = (value: unknown) =>
  ({ type: GET_MEDICINE_ACCESS_SUCCESS, payload: value }) as const;
