import { put, take } from 'typed-redux-saga';
import { isNetworkError } from '@/core/backend/httpClient';
import { isOpen, navigateTo, pushScreen } from '@/core/navigation/navigator';
import { Screens } from '@/core/navigation/screens';
import { POST_REFRESH_TOKEN_LOADING, postRefreshTokenError } from '@/core/session';
import { refreshTokens } from './postRefreshToken';

/** The modal logs out by its button: calls that expire under it wait for that, and tell nothing of their own. */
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

/** The customer returns to the app after the session has expired. */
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
