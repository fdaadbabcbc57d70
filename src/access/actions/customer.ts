import { ApiPaths } from '@/core/backend/apiPaths';
import {
  GET_COOKIES_ERROR,
  GET_COOKIES_LOADING,
  GET_KNMNV_USER_ERROR,
  GET_KNMNV_USER_LOADING,
  GET_KNMNV_USER_SUCCESS,
  GET_USER_BY_CODE_USER_ERROR,
  GET_USER_BY_CODE_USER_LOADING,
  GET_USER_BY_CODE_USER_SUCCESS,
  GET_USER_CODE_BY_EMAIL_LOADING,
  GET_USER_CODE_BY_EMAIL_SUCCESS,
  POST_UPDATE_LAST_ACCESS_ERROR,
  POST_UPDATE_LAST_ACCESS_LOADING,
  POST_UPDATE_LAST_ACCESS_SUCCESS,
  SET_COOKIES,
} from '../actionTypes';
import { ClientType } from '../models/clientType';
import type { UserModel } from '../models/user';
import type { AuthState } from '../state';

export const getUserCodeByEmailLoadingAction = (email = '') =>
  ({
    type: GET_USER_CODE_BY_EMAIL_LOADING,
    apiParams: {
      apiPath: ApiPaths.getClientCodeByUserCode,
      method: 'post',
      params: { Email: encodeURIComponent(email) },
    },
  }) as const;

export const getUserCodeByEmailSuccessAction = (clientCode: string) =>
  ({ type: GET_USER_CODE_BY_EMAIL_SUCCESS, payload: clientCode }) as const;

export const getUserByUserCodeLoadingAction = () =>
  ({ type: GET_USER_BY_CODE_USER_LOADING, apiParams: { apiPath: ApiPaths.getClientByClientCode } }) as const;

export const getUserByUserCodeSuccessAction = (user: UserModel) =>
  ({ type: GET_USER_BY_CODE_USER_SUCCESS, payload: user }) as const;

export const getUserByUserCodeErrorAction = () => ({ type: GET_USER_BY_CODE_USER_ERROR }) as const;

export const postUpdateLastAccessLoadingAction = (clientCode: string) =>
  ({
    type: POST_UPDATE_LAST_ACCESS_LOADING,
    apiParams: {
      apiPath: ApiPaths.updateLastAccess,
      method: 'post',
      params: { CodiceCliente: clientCode },
    },
  }) as const;

export const postUpdateLastAccessSuccessAction = () => ({ type: POST_UPDATE_LAST_ACCESS_SUCCESS }) as const;
export const postUpdateLastAccessErrorAction = () => ({ type: POST_UPDATE_LAST_ACCESS_ERROR }) as const;

export const getKnmnvUserLoadingAction = ({ clientType, fiscalCode, pIva }: UserModel) =>
  ({
    type: GET_KNMNV_USER_LOADING,
    apiParams: {
      apiPath: ApiPaths.getClientBioWithBioKeys,
      params: clientType === ClientType.giuridicPerson ? { PartitaIva: pIva } : { CodiceFiscale: fiscalCode },
    },
  }) as const;

export const getKnmvUserSuccess = (keys: Pick<UserModel, 'ccu' | 'knmnv'>) =>
  ({ type: GET_KNMNV_USER_SUCCESS, payload: keys }) as const;

/** Also ends the loading state of the campaigns, which can't be requested without the contract keys. */
export const getKnmnvUserErrorAction = () => ({ type: GET_KNMNV_USER_ERROR }) as const;

export const getCookiesLoading = () => ({ type: GET_COOKIES_LOADING }) as const;

export const getCookiesErrorAction = () => ({ type: GET_COOKIES_ERROR }) as const;

export const setCookiesAction = (cookies: NonNullable<AuthState['cookies']>) =>
  ({ type: SET_COOKIES, payload: cookies }) as const;
