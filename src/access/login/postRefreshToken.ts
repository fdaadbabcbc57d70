import { put, select } from 'typed-redux-saga';
import { isTemporaryError } from '@/core/backend/httpClient';
import { postRefreshTokenError } from '@/core/session';
import { postRefreshTokenSuccess } from '../actions/login';
import { getRefreshToken } from '../selectors';
import { fetchTokens, getRefreshUrlParams } from './identityProvider';

/** Throws if the refresh fails. */
export function* refreshTokens() {
  const refreshToken = yield* select(getRefreshToken);
  const { id_token, token_type, access_token, refresh_token } = yield* fetchTokens(
    (endpoint) => getRefreshUrlParams(endpoint, refreshToken),
    3,
  );
  yield* put(postRefreshTokenSuccess(id_token, token_type, access_token, refresh_token));
}

export function* postRefreshToken() {
  try {
    yield* refreshTokens();
  } catch (error) {
    yield* put(postRefreshTokenError(isTemporaryError(error)));
  }
}
