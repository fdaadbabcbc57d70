/*
 * Walks through attaching photos to a request while uploads are slow, fail or are interrupted.
 * Each form has an upload session of its own, which starts when the form opens and has to be
 * closed at the end. The walks sign in, open the form, set a fault where it should strike, and
 * finish with `sendWith`, which compares the message at the agency with the one photo that should
 * be in it.
 */
import type { AppPage } from './harness/appPage';
import type { BackendControl } from './harness/backendControl';
import { expectCalls } from './harness/expectCalls';
import { openRequestForm } from './harness/openRequestForm';
import { walk } from './harness/walk';

const signIn = async (app: AppPage) => {
  await app.open();
  await app.signIn('marco.ferri@example.it');
  await app.see('Ciao Marco');
};

const openForm = async (app: AppPage) => {
  await openRequestForm(app);
  await app.type('Inserisci la tua richiesta', 'Ecco il libretto');
};

/** The button is disabled until all files are uploaded. */
const sendWith = async (
  app: AppPage,
  backend: BackendControl,
  name: string,
  meanwhile?: () => Promise<unknown>,
) => {
  await app.press('Invia richiesta');
  // Runs between the tap and the confirmation, so a walk can act while the request is being sent.
  await meanwhile?.();
  await app.see('Richiesta inviata correttamente');
  const sent = (await backend.messages()).map(({ text }) => text);
  // The text must match as a whole. A second file would add to it, and a second message would be
  // joined with a comma, so either makes the walk fail.
  if (sent.join() !== `ALTRE_RICHIESTE: Ecco il libretto\n${name}`)
    throw new Error(`The agency was sent ${JSON.stringify(sent)}`);
};

walk('a photo that is deleted while it uploads is not part of the request', async ({ app, backend }) => {
  await signIn(app);
  await openForm(app);
  // The delay keeps the first photo uploading while the second is added and the first is deleted.
  await backend.injectFault('UploadFile', { delayMs: 1500 });
  await app.attach('sbagliata.jpg');
  await app.attach('libretto.jpg');
  await app.press('Elimina sbagliata.jpg');
  await app.waitUntilHidden('sbagliata.jpg');
  await sendWith(app, backend, 'libretto.jpg');
});

walk(
  "a form closed before its upload session starts doesn't affect the next form",
  async ({ app, backend }) => {
    await signIn(app);
    // The form is closed well within these 2.5 seconds, so its session starts when nobody needs it
    // any more. Set before the form opens, because opening it starts the session.
    await backend.injectFault('StartSession', { delayMs: 2500 });
    await openForm(app);
    await app.attach('prima.jpg');
    await app.back();
    await app.waitUntilHidden('Altre richieste');

    await openForm(app);
    await app.attach('seconda.jpg');
    // Gives the late answer for the first form time to arrive while the second is open. Sending
    // sooner could miss a mix-up of the two sessions.
    await app.page.waitForTimeout(2500);
    await sendWith(app, backend, 'seconda.jpg');
    await expectCalls(backend, 'StartSession', 2);
    // The session of the abandoned form has to be closed too, not only the one that was used.
    await expectCalls(backend, 'CloseSession', 2);
  },
);

walk("a link opened while a form is being sent doesn't lose the photo", async ({ app, backend }) => {
  await signIn(app);
  await openForm(app);
  await app.attach('libretto.jpg');
  // Holding the answer makes sure that the link opens during sending. It is released inside
  // `sendWith`, which would otherwise wait in vain for the confirmation.
  await backend.injectFault('InvioModuloRichiesta', { hold: true });
  await sendWith(app, backend, 'libretto.jpg', async () => {
    await app.openDeepLink('cvn://main/la_tua_agenzia');
    await backend.release();
  });
  // The page of the link shows only after the confirmation has been dismissed.
  await app.press('Ho capito');
  await app.see('La tua agenzia');
});

walk('a photo can be attached again after the upload session failed to start', async ({ app, backend }) => {
  await signIn(app);
  // The failures are shared by two attempts: opening the form and attaching the first photo. Both
  // show the error, and the second attachment starts the session successfully.
  await backend.injectFault('StartSession', { status: 500, times: 6 });
  await openForm(app);
  await app.see(/si prega di riprovare più tardi/);
  await app.press('OK');
  await app.attach('libretto.jpg');
  await app.see(/si prega di riprovare più tardi/);
  await app.press('OK');
  await app.attach('libretto.jpg');
  await app.waitUntilHidden('Si è verificato un errore durante il caricamento dei documenti');
  await sendWith(app, backend, 'libretto.jpg');
});
