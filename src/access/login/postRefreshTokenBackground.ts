import { cancelled, put, take } from 'typed-redux-saga';
import { isTemporaryError } from '@/core/backend/httpClient';
import { cancelPendingNavigation, openLoadingScreen } from '@/core/navigation/loadingModal';
import { isOpen, navigateTo } from '@/core/navigation/navigator';
import { Screens } from '@/core/navigation/screens';
import { POST_REFRESH_TOKEN_LOADING, postRefreshTokenError } from '@/core/session';
import { refreshTokens } from './postRefreshToken';

/**
 * Shows "session expired"; its button logs out. Calls that need a new token while the modal is open stay
 * pending, so that they show no errors of their own.
 */
function* endSession(closeLoading: () => void) {
  navigateTo(Screens.error, {
    title: 'Sessione scaduta',
    description: 'Se rimani inattivo troppo a lungo la connessione si interrompe per proteggere i tuoi dati.',
    doLogoutOnClick: true,
  });
  // Only now: a link that was opened meanwhile waits for the next login if this modal is open.
  closeLoading();
  do yield* take(POST_REFRESH_TOKEN_LOADING);
  while (isOpen(Screens.error));
  yield* put(postRefreshTokenError());
}

/** Renews an expired session when the customer returns to the app, or is connected again. */
export function* postRefreshTokenBackground() {
  const closeLoading = openLoadingScreen();
  try {
    yield* refreshTokens(closeLoading);
    closeLoading();
  } catch (error) {
    if (!isTemporaryError(error)) return yield* endSession(closeLoading);
    closeLoading();
    yield* put(postRefreshTokenError(true));
  } finally {
    if (yield* cancelled()) cancelPendingNavigation();
  }
}
