import type { AppPage } from './appPage';

/**
 * Recovers a password with an agent's number, which works in demo mode only, and returns to the login screen.
 */
export const recoverPasswordInDemo = async (app: AppPage) => {
  await app.press('Password dimenticata?');
  await app.type('Inserisci Email', 'A300001');
  await app.type('Inserisci Codice fiscale/P.Iva', 'A300001');
  await app.press('Invia richiesta');
  await app.see('Controlla la tua casella di posta');
  await app.press('Ho capito');
  await app.back();
};
