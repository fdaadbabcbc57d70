import { navigateTo, openOver } from '@/core/navigation/navigator';
import { Screens } from '@/core/navigation/screens';
import { refreshTokens } from './postRefreshToken';

/** The customer returns to the app after the session has expired. */
export function* postRefreshTokenBackground() {
  const closeLoading = openOver(Screens.loading);
  try {
    yield* refreshTokens();
    closeLoading();
  } catch {
    closeLoading();
    navigateTo(Screens.error, {
      title: 'Sessione scaduta',
      description:
        'Se rimani inattivo troppo a lungo la connessione si interrompe per proteggere i tuoi dati.',
      doLogoutOnClick: true,
    });
  }
}
