import { put, take, type SagaGenerator } from 'typed-redux-saga';
import {
  POST_REFRESH_TOKEN_ERROR,
  POST_REFRESH_TOKEN_SUCCESS,
  type postRefreshTokenError,
  postRefreshTokenLoading,
} from '@/core/session';
import { type Interrupt, untilInterrupted } from '@/core/workers/untilInterrupted';
import { TokenNotRefreshed } from './httpClient';

type Outcome = ReturnType<typeof postRefreshTokenError> | { type: typeof POST_REFRESH_TOKEN_SUCCESS };

/** Resolves to whether there is a new token, and throws on a temporary error. A logout cancels it. */
export function* refreshToken(interruptAction?: Interrupt): SagaGenerator<boolean> {
  yield* put(postRefreshTokenLoading());
  const outcome = yield* untilInterrupted(
    take<Outcome>([POST_REFRESH_TOKEN_SUCCESS, POST_REFRESH_TOKEN_ERROR]),
    interruptAction,
  );
  if (outcome.type === POST_REFRESH_TOKEN_SUCCESS) return true;
  if (outcome.payload) throw new TokenNotRefreshed();
  return false;
}
