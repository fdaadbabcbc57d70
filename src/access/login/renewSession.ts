import { POST_REFRESH_TOKEN_LOADING, type postRefreshTokenLoading } from '@/core/session';
import type { postRefreshTokenBackgroundLoading } from '../actions/login';
import { postRefreshToken } from './postRefreshToken';
import { postRefreshTokenBackground } from './postRefreshTokenBackground';

type Action = ReturnType<typeof postRefreshTokenLoading | typeof postRefreshTokenBackgroundLoading>;

/**
 * Runs one refresh at a time, since each invalidates the previous refresh token. Requests that expire
 * meanwhile wait for its result.
 */
export function* renewSession({ type }: Action) {
  if (type === POST_REFRESH_TOKEN_LOADING) yield* postRefreshToken();
  else yield* postRefreshTokenBackground();
}
