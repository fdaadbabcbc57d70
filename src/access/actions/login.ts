/*
 * Builds the actions for signing in and for renewing the session. Fetching the login endpoint is
 * described by `apiParams`, while the login itself carries only credentials and a callback, so its
 * handler has to make the calls. Both success actions join token type and id token into one
 * string, which gives `token` the same form after a login and after a refresh.
 */
import { ApiPaths } from '@/core/backend/apiPaths';
import { getInitialConfiguration } from '@/core/configuration/native';
import { POST_REFRESH_TOKEN_SUCCESS } from '@/core/session';
import {
  GET_LOGIN_URL_ERROR,
  GET_LOGIN_URL_LOADING,
  GET_LOGIN_URL_SUCCESS,
  CANCEL_LOGIN_TEST,
  POST_LOGIN_ERROR,
  POST_LOGIN_LOADING,
  POST_LOGIN_SUCCESS,
  POST_REFRESH_TOKEN_BACKGROUND_LOADING,
} from '../actionTypes';
import type { LoginEndpoint } from '../state';

export interface LoginCredentials {
  username: string;
  password: string;
  /** Sent to the identity provider: whether mfa is switched on. */
  mfa: boolean;
  /** Only checks the credentials, without signing in. */
  test?: boolean;
}

/**
 * The configuration is read when the action is created, not on import, so it has to be available
 * by then.
 */
export const getLoginUrlLoading = () =>
  ({
    type: GET_LOGIN_URL_LOADING,
    apiParams: {
      apiPath: ApiPaths.loginEndpoint,
      removeDefault: true,
      headers: { 'x-Gateway-APIKey': getInitialConfiguration().gw_api_key },
    },
  }) as const;

export const getLoginUrlSuccess = (endpoint: LoginEndpoint) =>
  ({ type: GET_LOGIN_URL_SUCCESS, payload: endpoint }) as const;

export const getLoginUrlErrorAction = () => ({ type: GET_LOGIN_URL_ERROR }) as const;

/** `callback` runs when a login with `test` has succeeded. */
export const postLoginLoading = (credentials: LoginCredentials, callback?: () => void) =>
  ({ type: POST_LOGIN_LOADING, payload: credentials, callback }) as const;

/**
 * The first four arguments are strings, so the compiler doesn't notice a swapped order. With the
 * type `Bearer` and the id token `abc`, `token` becomes `Bearer abc`. `pwd` holds the password
 * escaped by `encodeURI`: `a b` becomes `a%20b`, so a reader that needs the typed text has to
 * decode it.
 */
export const postLoginSuccess = (
  idToken: string,
  tokenType: string,
  accessToken: string,
  refreshToken: string | undefined,
  email: string,
  password: string,
  isReviewUser: boolean,
) =>
  ({
    type: POST_LOGIN_SUCCESS,
    payload: {
      token: `${tokenType} ${idToken}`,
      accessToken,
      refreshToken,
      tokenType,
      email,
      pwd: encodeURI(password),
      isReviewUser,
    },
  }) as const;

export const postLoginError = () => ({ type: POST_LOGIN_ERROR }) as const;

/** Cancels a pending login with `test`. */
export const cancelLoginTest = () => ({ type: CANCEL_LOGIN_TEST }) as const;

export const postRefreshTokenBackgroundLoading = () =>
  ({ type: POST_REFRESH_TOKEN_BACKGROUND_LOADING }) as const;

/**
 * Without a new refresh token the payload still has the key, with the value undefined.
 */
export const postRefreshTokenSuccess = (
  idToken: string,
  tokenType: string,
  accessToken: string,
  refreshToken?: string,
) =>
  ({
    type: POST_REFRESH_TOKEN_SUCCESS,
    payload: { token: `${tokenType} ${idToken}`, accessToken, refreshToken },
  }) as const;
