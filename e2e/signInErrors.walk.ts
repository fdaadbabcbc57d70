import { LOCAL_PASSWORD } from '../dev/backend/people';
import { walk } from './harness/walk';

walk('a failed sign-in can be retried, and the form keeps its text', async ({ app, backend }) => {
  await app.open();
  await backend.injectFault('/v1.0/token', { body: 'nonsense' });
  await app.signIn();
  await app.press('Ho capito');

  await app.page.context().setOffline(true);
  await app.see('Connessione assente');
  await app.press('Accedi');
  await app.press('Ho capito');
  await app.page.context().setOffline(false);
  await app.waitUntilHidden('Connessione assente');

  // Each call is attempted three times.
  await backend.injectFault('GetCodiceClienteByCodiceUtenteLogin', { status: 500, times: 3 });
  await app.press('Accedi');
  await app.press('Riprova');
  await app.see('Ciao Anna');
});

walk('sign-in works after the login endpoint failed to load', async ({ app, backend }) => {
  await backend.injectFault('/loginEndpoint', { status: 500, times: 3 });
  await app.open();
  await app.see('Si è verificato un errore, riprova più tardi');
  await app.press('Ho capito');
  await app.type('Inserisci Email', 'anna.bianchi@example.it');
  await app.type('Inserisci Password', LOCAL_PASSWORD);
  await app.page.keyboard.press('Enter');
  await app.see('Ciao Anna');
});
