import { put, take, type SagaGenerator } from 'typed-redux-saga';
import {
  POST_REFRESH_TOKEN_ERROR,
  POST_REFRESH_TOKEN_SUCCESS,
  postRefreshTokenLoading,
} from '@/core/session';
import { untilInterrupted } from '@/core/workers/untilInterrupted';

/** Resolves to whether there is a new token. A logout ends the refresh, and so any wait for it. */
export function* refreshToken(interruptAction?: string): SagaGenerator<boolean> {
  yield* put(postRefreshTokenLoading());
  const { type } = yield* untilInterrupted(
    take([POST_REFRESH_TOKEN_SUCCESS, POST_REFRESH_TOKEN_ERROR]),
    interruptAction,
  );
  return type === POST_REFRESH_TOKEN_SUCCESS;
}
