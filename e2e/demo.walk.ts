import { walk } from './harness/walk';

walk('an agent shows the app without a customer, until he signs out', async ({ app, backend }) => {
  await app.open();
  await app.signIn('A1AAAAA', 'A1AAAAA');
  await app.see('Utente non valido.');
  await app.press('Ho capito');

  await app.signIn('A100001', 'A100001');
  await app.see('Ciao Anna');
  await app.see(/^TEST - v\./);
  await app.finishTour();
  await app.press('Profilo');
  await app.press('Esci');
  await app.press('Conferma');
  await app.seeNoMore(/^TEST/);
  await app.signIn('marco.ferri@example.it');
  await app.see('Ciao Marco');
});
