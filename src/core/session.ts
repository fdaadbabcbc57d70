import type { RootState } from './state';

/**
 * What the core must know of the signed-in customer to call the backend: the access feature
 * answers these actions and fills this state.
 */
export const DO_LOGOUT_LOADING = 'DO_LOGOUT_LOADING';
export const DO_LOGOUT_SUCCESS = 'DO_LOGOUT_SUCCESS';
export const POST_REFRESH_TOKEN_LOADING = 'POST_REFRESH_TOKEN_LOADING';
export const POST_REFRESH_TOKEN_SUCCESS = 'POST_REFRESH_TOKEN_SUCCESS';
export const POST_REFRESH_TOKEN_ERROR = 'POST_REFRESH_TOKEN_ERROR';

/** A logout that the customer asks for: changes that are still being saved go out first. */
export const doLogoutLoading = () => ({ type: DO_LOGOUT_LOADING }) as const;

/** Ends the session at once. */
export const doLogout = (goToRegistration = false) =>
  ({ type: DO_LOGOUT_SUCCESS, payload: goToRegistration }) as const;

export const postRefreshTokenLoading = () => ({ type: POST_REFRESH_TOKEN_LOADING }) as const;

/** Where nobody answered, as without a connection, the session may well go on. */
export const postRefreshTokenError = (isNetworkError = false) =>
  ({ type: POST_REFRESH_TOKEN_ERROR, payload: isNetworkError }) as const;

/** The demo signs in with neither a token nor its type: only the blank between them is left. */
export const DEMO_TOKEN = ' ';

/** The token type, a blank and the identity token. */
export const getToken = (state: RootState) => state.auth.token;

export const getStateForApi = ({ auth }: RootState) => ({
  clientCode: auth.clientCode,
  token: auth.token,
  access_token: auth.accessToken && `${auth.tokenType} ${auth.accessToken}`,
});
