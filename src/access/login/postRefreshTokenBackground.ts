import { put, take } from 'typed-redux-saga';
import { isNetworkError } from '@/core/backend/httpClient';
import { isOpen, navigateTo, pushScreen } from '@/core/navigation/navigator';
import { Screens } from '@/core/navigation/screens';
import { POST_REFRESH_TOKEN_LOADING, postRefreshTokenError } from '@/core/session';
import { refreshTokens } from './postRefreshToken';

/**
 * Shows "session expired"; its button logs out. Calls that need a new token while the modal is open stay
 * pending, so that they show no errors of their own.
 */
function* endSession() {
  navigateTo(Screens.error, {
    title: 'Sessione scaduta',
    description: 'Se rimani inattivo troppo a lungo la connessione si interrompe per proteggere i tuoi dati.',
    doLogoutOnClick: true,
  });
  do yield* take(POST_REFRESH_TOKEN_LOADING);
  while (isOpen(Screens.error));
  yield* put(postRefreshTokenError());
}

/** Renews an expired session when the customer returns to the app. */
export function* postRefreshTokenBackground() {
  const closeLoading = pushScreen(Screens.loading);
  try {
    yield* refreshTokens();
    closeLoading();
  } catch (error) {
    closeLoading();
    if (isNetworkError(error)) yield* put(postRefreshTokenError(true));
    else yield* endSession();
  }
}
