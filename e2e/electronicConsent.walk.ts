/*
 * Checks that electronic documents can be refused after either of two sign-ins, with `deny` doing
 * the saving and its checks for both. The first walk then grants the consent, and its first
 * attempt to save that fails.
 */
import { signInToLusenta } from './harness/signInToLusenta';
import { type WalkFixtures, walk } from './harness/walk';

const CONSENT = 'SalvaConsensoContrattualeElettronico';
const PROFILE = 'cvn://main/tabs/profilo';
const SAVE = 'Salva le preferenze sul CCE';

/** Denies a consent that was never given or denied before. The e-mail must match the choice. */
const deny = async ({ app, backend }: WalkFixtures) => {
  await app.press('Documentazione in formato elettronico');
  await app.press('Nego il consenso');
  await app.press(SAVE);
  await app.see('La tua scelta è stata salvata con successo');
  await app.press('Ho capito');
  // Both reads take the first request so far, so `deny` must run before anything else in the walk
  // saves a consent or sends such a mail.
  const [{ params }] = await backend.received(CONSENT);
  const [mail] = await backend.received('SendEmailByTemplate');
  const said = [params.ConsensoContrattualeElettronico, mail.params.CodiceTemplate].join();
  if (said !== 'false,CONS002') throw new Error(`Denied was: ${said}`);
  // Once the choice is saved, the button must become disabled, or this wait fails the walk.
  await app.page.getByRole('button', { name: SAVE, disabled: true }).waitFor();
};

walk('a customer who was never asked can refuse electronic documents', async ({ app, backend }) => {
  await app.open({ link: PROFILE });
  await app.signIn('gaia.lombardi@example.it');
  await deny({ app, backend });

  await app.press('Presto il consenso');
  // The fault is used up by the next save, so pressing the button again must succeed.
  await backend.injectFault(CONSENT, { body: { Success: false } });
  await app.press(SAVE);
  await app.press('Ho capito');
  await app.press(SAVE);
  await app.see('La tua scelta è stata salvata con successo');
});

walk('a Lusenta customer can refuse electronic documents', async ({ app, backend }) => {
  await app.open({ company: '3', link: PROFILE });
  await signInToLusenta({ app, backend }, 'matteo.rizzi@example.it');
  await deny({ app, backend });
  await app.see('servizio.clienti@lusenta.example');
});
