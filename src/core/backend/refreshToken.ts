import { cancel, put, take, type SagaGenerator } from 'typed-redux-saga';
import {
  DO_LOGOUT_SUCCESS,
  POST_REFRESH_TOKEN_ERROR,
  POST_REFRESH_TOKEN_SUCCESS,
  postRefreshTokenLoading,
} from '@/core/session';

/** Resolves to whether there is a new token. A logout ends the refresh, and so the wait for it. */
export function* refreshToken(interruptAction: string): SagaGenerator<boolean> {
  yield* put(postRefreshTokenLoading());
  const { type } = yield* take([
    POST_REFRESH_TOKEN_SUCCESS,
    POST_REFRESH_TOKEN_ERROR,
    interruptAction,
    DO_LOGOUT_SUCCESS,
  ]);
  if (type === interruptAction || type === DO_LOGOUT_SUCCESS) yield* cancel();
  return type === POST_REFRESH_TOKEN_SUCCESS;
}
