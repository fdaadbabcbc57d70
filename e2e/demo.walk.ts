/*
 * Two walks check the demo, which is entered with a serial number in place of real credentials.
 * One goes in and out of it and then signs in a real customer, the other runs sign-up and password
 * recovery.
 */
import { expectCalls } from './harness/expectCalls';
import { recoverPasswordInDemo } from './harness/recoverPasswordInDemo';
import { walk } from './harness/walk';

walk("an agent's serial number opens the demo until the agent signs out", async ({ app }) => {
  await app.open();
  // Has the length of a serial number but letters for digits, and must be refused.
  await app.signIn('A1AAAAA', 'A1AAAAA');
  await app.see('Utente non valido.');
  await app.press('Ho capito');

  await app.signIn('A100001', 'A100001');
  await app.see('Ciao Carla');
  await app.see(/^TEST - v\./);
  await app.finishTour();
  await app.press('Profilo');
  await app.press('Esci');
  await app.press('Conferma');
  // The demo's mark has to be gone before a real customer signs in.
  await app.waitUntilHidden(/^TEST/);
  await app.signIn('marco.ferri@example.it');
  await app.see('Ciao Marco');
});

walk("sign-up and password recovery in the demo don't call the backend", async ({ app, backend }) => {
  await app.open({ company: '3' });
  await recoverPasswordInDemo(app);

  await app.press('Registrati');
  await app.press('clicca qui per registrarti con il numero della tua polizza');
  await app.press('Inserisci manualmente');
  await app.type('Inserisci Numero polizza', 'A300001');
  await app.type('Inserisci Codice fiscale/P.Iva', 'A300001');
  await app.press('Continua');
  await app.see('Le tue credenziali');
  await app.type('Inserisci Email', 'nuova@example.it');
  await app.type('Inserisci Telefono', '3331112223');
  await app.type('Inserisci Password', 'Nuova2026!');
  await app.press('Crea account');
  await app.see('Il tuo account è quasi pronto');
  // Counts by a part of the path, as in /backend/ws/ClienteApp, not by the name of one call.
  await expectCalls(backend, '/ws/', 0);
});
