import { jwtDecode } from 'jwt-decode';
import { postRefreshTokenBackgroundLoading } from '@/access/actions/login';
import { getRefreshToken } from '@/access/selectors';
import { clock } from '@/core/clock';
import { getToken } from '@/core/session';
import type { RootState } from '@/core/state';
import { useRetryOnReconnect } from '@/core/useRetryOnReconnect';

/** `expiry` is in seconds. */
export const checkTokenIsExpired = (expiry: number) => expiry * 1000 < clock.now();

const isExpired = (token: string) => {
  try {
    const { exp } = jwtDecode(token);
    return exp !== undefined && checkTokenIsExpired(exp);
  } catch {
    return false;
  }
};

export const needsRefresh = (state: RootState) => {
  const token = getToken(state);
  return Boolean(token && getRefreshToken(state) && isExpired(token));
};

/** Renews an expired token when the customer returns to the app, and when the phone is connected again. */
export const useTokenExpired = () => {
  useRetryOnReconnect(needsRefresh, postRefreshTokenBackgroundLoading);
};
