import { ApiPaths } from '@/core/backend/apiPaths';
import { getCceParametersScheme } from '@/profile/models/electronicConsent';
import {
  CHANGE_PASSWORD_LOADING,
  CHANGE_PASSWORD_SUCCESS,
  POST_UPDATE_CCE_PREFERENCE_LOADING,
  POST_UPDATE_CCE_PREFERENCE_SUCCESS,
  RESET_PASSWORD_LOADING,
  RESET_PASSWORD_SUCCESS,
} from '../actionTypes';
import type { UserModel } from '../models/user';

export const postUpdateCCEPreferenceLoadingAction = (user: UserModel, consent: boolean) =>
  ({
    type: POST_UPDATE_CCE_PREFERENCE_LOADING,
    payload: consent,
    apiParams: {
      apiPath: ApiPaths.postSaveCCE,
      method: 'post',
      params: getCceParametersScheme(user, consent),
    },
  }) as const;

export const postUpdateCCEPreferenceSuccess = (consent: boolean) =>
  ({ type: POST_UPDATE_CCE_PREFERENCE_SUCCESS, payload: consent }) as const;

export const changePasswordLoadingAction = (params: { IamId?: string; OldPwd: string; NewPwd: string }) =>
  ({
    type: CHANGE_PASSWORD_LOADING,
    apiParams: { apiPath: ApiPaths.changePassword, method: 'post', params },
  }) as const;

export const changePasswordSuccessAction = (answer: unknown) =>
  ({ type: CHANGE_PASSWORD_SUCCESS, payload: answer }) as const;

export interface PasswordRecovery {
  /** In clear: it is encrypted before it leaves. */
  Email: string;
  CodiceFiscale?: string;
  PartitaIva?: string;
  /** The serial number of an agent who tries the recovery on demo data. */
  isTest?: string;
}

export const resetPasswordLoadingAction = ({ Email, CodiceFiscale, PartitaIva, isTest }: PasswordRecovery) =>
  ({
    type: RESET_PASSWORD_LOADING,
    apiParams: {
      apiPath: ApiPaths.resetPassword,
      method: 'post',
      params: { Email, CodiceFiscale, PartitaIva, Processo: 'RESET_PWD_CIAM', isTest },
    },
  }) as const;

export const resetPasswordSuccessAction = (answer: unknown) =>
  ({ type: RESET_PASSWORD_SUCCESS, payload: answer }) as const;
