/*
 * Two walks request the deletion of an account and check when it shows as pending. They share
 * openDeletion, which goes from the profile to the deletion page; that page shows either the
 * question or the pending notice. The first walk changes customers on one phone, the second has a
 * request rejected and repeats it.
 */
import type { AppPage } from './harness/appPage';
import { expectCalls } from './harness/expectCalls';
import { signInToLusenta } from './harness/signInToLusenta';
import { walk } from './harness/walk';

const link = 'cvn://main/tabs/profilo';
const CALL = 'SendMailCancellazioneAccount';
const PENDING = 'Richiesta in elaborazione';

/** The access data open only once the customer's data have loaded. */
const openDeletion = async (app: AppPage) => {
  await app.press('Dati di accesso');
  await app.press('Cancella account');
};

walk(
  "an account's deletion is requested once, even if others sign in on the same phone",
  async ({ app, backend }) => {
    await app.open({ link });
    await app.signIn();
    await openDeletion(app);
    await app.see(/^Cliccando su "Conferma"/);
    await app.page.getByRole('button', { name: 'Conferma' }).dblclick();
    await app.see('Ti informeremo tramite e-mail, non appena l’attività sarà conclusa');
    await app.press('Ho capito');
    await app.press('Cancella account');
    await app.see(PENDING);
    // The double click and the second visit to the page must leave it at one request.
    await expectCalls(backend, CALL, 1);

    await app.open({ link });
    await app.signIn('marco.ferri@example.it');
    await openDeletion(app);
    // The other customer must get the question, so the pending state belongs to an account and not
    // to the phone.
    await app.see(/^Cliccando su "Conferma"/);

    await app.open({ link });
    await app.signIn();
    await openDeletion(app);
    await app.see(PENDING);
  },
);

walk('a company can repeat a deletion request that was rejected', async ({ app, backend }) => {
  await app.open({ company: '3', link });
  await signInToLusenta({ app, backend }, 'tipografia.neri@example.it');
  await openDeletion(app);
  await backend.injectFault(CALL, { body: { Success: false } });
  await app.press('Conferma');
  await app.see(/^Ops! Qualcosa è andato storto/);
  await app.press('Ho capito');
  // The page stays usable after a rejection, so Conferma works again at once. The pending notice
  // is checked only after the accepted request.
  await app.press('Conferma');
  await app.see('Richiesta inviata correttamente');
  await app.press('Ho capito');
  await app.press('Cancella account');
  await app.see(PENDING);
});
