import { delay, put, race, take } from 'typed-redux-saga';
import { isTemporaryError } from '@/core/backend/httpClient';
import { MAX_WAIT } from '@/core/maxWait';
import { openLoadingScreen } from '@/core/navigation/loadingModal';
import { isOpen, navigateTo } from '@/core/navigation/navigator';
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

/** In ms. After this time, the next return to the app starts another refresh. */
const MAX_REFRESH_TIME = 4 * MAX_WAIT;

/**
 * Without a response, the loading screen closes, and pending calls fail as without a connection. Later calls
 * also need the new token, so this repeats.
 */
function* giveUpWaiting(closeLoading: () => void) {
  for (let waited = 0; waited < MAX_REFRESH_TIME; waited += MAX_WAIT) {
    yield* delay(MAX_WAIT);
    closeLoading();
    yield* put(postRefreshTokenError(true));
  }
}

/** Renews an expired session when the customer returns to the app, or is connected again. */
export function* postRefreshTokenBackground() {
  const closeLoading = openLoadingScreen();
  try {
    // A late response must not get lost: the previous refresh token is invalid by then.
    yield* race([refreshTokens(), giveUpWaiting(closeLoading)]);
    closeLoading();
  } catch (error) {
    closeLoading();
    if (isTemporaryError(error)) yield* put(postRefreshTokenError(true));
    else yield* endSession();
  }
}
