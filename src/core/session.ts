import type { RootState } from './state';

/**
 * The part of the session that backend calls need. The access feature handles these actions and fills this
 * state.
 */
export const DO_LOGOUT_LOADING = 'DO_LOGOUT_LOADING';
export const DO_LOGOUT_SUCCESS = 'DO_LOGOUT_SUCCESS';
export const POST_REFRESH_TOKEN_LOADING = 'POST_REFRESH_TOKEN_LOADING';
export const POST_REFRESH_TOKEN_SUCCESS = 'POST_REFRESH_TOKEN_SUCCESS';
export const POST_REFRESH_TOKEN_ERROR = 'POST_REFRESH_TOKEN_ERROR';

/** Logout by the customer: pending changes are saved first. */
export const doLogoutLoading = () => ({ type: DO_LOGOUT_LOADING }) as const;

/** Ends the session at once. */
export const doLogout = (goToRegistration = false) =>
  ({ type: DO_LOGOUT_SUCCESS, payload: goToRegistration }) as const;

export const postRefreshTokenLoading = () => ({ type: POST_REFRESH_TOKEN_LOADING }) as const;

/** After a temporary error the session stays open: a later refresh may succeed. */
export const postRefreshTokenError = (isTemporary = false) =>
  ({ type: POST_REFRESH_TOKEN_ERROR, payload: isTemporary }) as const;

/** The token type and the token, both empty in the demo, are joined by a blank. */
export const DEMO_TOKEN = ' ';

/** The identity token with its type, as in "Bearer abc". */
export const getToken = (state: RootState) => state.auth.token;

export const getStateForApi = ({ auth }: RootState) => ({
  clientCode: auth.clientCode,
  token: auth.token,
  access_token: auth.accessToken && `${auth.tokenType} ${auth.accessToken}`,
});
