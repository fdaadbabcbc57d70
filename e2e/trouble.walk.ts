import { walk } from './harness/walk';

walk('trouble costs the customer another try, and nothing typed', async ({ app, backend }) => {
  await app.open();
  await backend.next('/v1.0/token', { body: 'nonsense' });
  await app.signIn();
  await app.press('Ho capito');

  await app.page.context().setOffline(true);
  await app.see('Connessione assente');
  await app.press('Accedi');
  await app.press('Ho capito');
  await app.page.context().setOffline(false);
  await app.seeNoMore('Connessione assente');

  // Each call has three attempts.
  await backend.next('GetCodiceClienteByCodiceUtenteLogin', { status: 500, times: 3 });
  await app.press('Accedi');
  await app.press('Riprova');
  await app.see('Ciao Anna');
});
