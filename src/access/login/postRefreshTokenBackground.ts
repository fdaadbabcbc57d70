import { isOnTop, navigateBack, navigateTo } from '@/core/navigation/navigator';
import { Screens } from '@/core/navigation/screens';
import { refreshTokens } from './postRefreshToken';

/** On the SMS screens "Loading" never opened, and going back would leave them. */
const closeLoading = () => {
  if (isOnTop(Screens.loading)) navigateBack();
};

/** The customer returns to the app after the session has expired. */
export function* postRefreshTokenBackground() {
  navigateTo(Screens.loading);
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
