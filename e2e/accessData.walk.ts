/*
 * Walks through the access data in the customer's profile, for two companies. The first two walks
 * share one check that the rows lead to the right pages. The last follows a single customer
 * through turning Face ID off and on, changing the password and opening the app again, where each
 * part relies on the credentials left by the one before.
 */
import type { AppPage } from './harness/appPage';
import { signInToLusenta } from './harness/signInToLusenta';
import { expectButtonsToOpen } from './harness/expectButtonsToOpen';
import { walk } from './harness/walk';
import { LOCAL_PASSWORD } from '../dev/backend/people';

const PROFILE = 'cvn://main/tabs/profilo';
const NEW_PASSWORD = 'Nuova2026€';

/**
 * Starts from the open profile, so callers must have signed in. Each pair holds a row and a text
 * that its page must show.
 */
const seeWhereRowsLead = async (app: AppPage) => {
  await app.press('Dati di accesso');
  await expectButtonsToOpen(app, [
    ['Password', 'Password attuale'],
    ['Email', 'Cambio email di accesso'],
    ['Privacy', 'Modifica privacy'],
    ['Cancella account', 'Conferma'],
  ]);
};

walk('each row of the access data opens its page, and "back" returns', async ({ app }) => {
  await app.open({ link: PROFILE });
  await app.signIn();
  await seeWhereRowsLead(app);
});

walk('a Lusenta company has the same access data', async ({ app, backend }) => {
  await app.open({ company: '3', link: PROFILE });
  await signInToLusenta({ app, backend }, 'tipografia.neri@example.it');
  await seeWhereRowsLead(app);
});

walk('Face ID can be turned off and on, and works after the password has changed', async ({ app }) => {
  // Every opening in this walk uses the same phone settings, so Face ID is available each time.
  const phone = { biometry: 'FaceID', link: PROFILE } as const;
  // Fills in only the password. The e-mail address stays in the form after a refusal, so the
  // second attempt needn't type it again.
  const checkCredentials = async (password: string) => {
    await app.type('inserisci Password', password);
    await app.press('Salva');
  };
  await app.open(phone);
  await app.signIn();
  await app.press('Si');
  await app.press('Dati di accesso');
  // The first press turns Face ID off. Turning it on again below asks for the credentials, which
  // are checked before the service is enabled.
  await app.press('Modifica Face ID');
  await app.press('Password');
  await app.back();
  await app.press('Modifica Face ID');
  await app.type('inserisci Email', 'anna.bianchi@example.it');
  await checkCredentials('wrong');
  await app.see('Username/password errate, controlla i tuoi dati.');
  await app.press('Ho capito');
  await checkCredentials(LOCAL_PASSWORD);
  await app.see('Servizio abilitato');
  await app.press('Ho capito');

  await app.press('Password');
  // Only the current password is wrong. The new one stays in its field after the error, so just
  // the current one is typed again.
  await app.type('Password attuale', 'wrong');
  await app.type('Nuova password', NEW_PASSWORD);
  await app.press('Salva');
  await app.see('La password attuale non è corretta.');
  await app.press('Ho capito');
  await app.type('Password attuale', LOCAL_PASSWORD);
  await app.press('Salva');
  await app.see('Password modificata con successo');

  // Face ID still holds the old password at this point, so confirming with it is refused and the
  // customer has to type the new one.
  await app.open(phone);
  await app.press('Conferma');
  await app.see('Username/password errate, controlla i tuoi dati.');
  await app.press('Ho capito');
  await app.signIn('anna.bianchi@example.it', NEW_PASSWORD);
  await app.see('Password cambiata');
  // Accepts the offer to store the new password. The next opening proves it: "Conferma" alone then
  // leads to the access data.
  await app.press('Si');
  await app.see('Dati di accesso');
  await app.open(phone);
  await app.press('Conferma');
  await app.see('Dati di accesso');
});
