import { jwtDecode } from 'jwt-decode';
import { useEffect } from 'react';
import { postRefreshTokenBackgroundLoading } from '@/access/actions/login';
import { getRefreshToken } from '@/access/selectors';
import { clock } from '@/core/clock';
import { getToken } from '@/core/session';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { onAppState } from '@/platform/appState';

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

/** Renews an expired token as soon as the customer returns to the app. */
export const useTokenExpired = () => {
  const dispatch = useAppDispatch();
  const token = useAppSelector(getToken);
  const refreshToken = useAppSelector(getRefreshToken);

  useEffect(
    () =>
      onAppState((state) => {
        if (state === 'active' && token && refreshToken && isExpired(token)) {
          dispatch(postRefreshTokenBackgroundLoading());
        }
      }),
    [dispatch, token, refreshToken],
  );
};
