import { delay, put, race, select } from 'typed-redux-saga';
import { isTemporaryError } from '@/core/backend/httpClient';
import { MAX_WAIT } from '@/core/maxWait';
import { postRefreshTokenError } from '@/core/session';
import { postRefreshTokenSuccess } from '../actions/login';
import { getRefreshToken } from '../selectors';
import { fetchTokens, getRefreshUrlParams } from './identityProvider';

/** In ms. After this time, another refresh can start. */
const MAX_REFRESH_TIME = 4 * MAX_WAIT;

function* fetchNewTokens() {
  const refreshToken = yield* select(getRefreshToken);
  const { id_token, token_type, access_token, refresh_token } = yield* fetchTokens(
    (endpoint) => getRefreshUrlParams(endpoint, refreshToken),
    3,
  );
  // Without a new refresh token, the old one stays valid.
  yield* put(postRefreshTokenSuccess(id_token, token_type, access_token, refresh_token || refreshToken));
}

/** Without a response, pending calls fail as without a connection. Later calls also need the new token, so this repeats. */
function* reportDelay(onDelay?: () => void) {
  for (let waited = 0; waited < MAX_REFRESH_TIME; waited += MAX_WAIT) {
    yield* delay(MAX_WAIT);
    onDelay?.();
    yield* put(postRefreshTokenError(true));
  }
}

/**
 * Throws if the refresh fails. Waits a minute for a late response, because the old refresh token may already be
 * invalid.
 */
export function* refreshTokens(onDelay?: () => void) {
  yield* race([fetchNewTokens(), reportDelay(onDelay)]);
}

export function* postRefreshToken() {
  try {
    yield* refreshTokens();
  } catch (error) {
    yield* put(postRefreshTokenError(isTemporaryError(error)));
  }
}
