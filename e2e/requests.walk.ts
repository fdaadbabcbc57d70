import type { AppPage } from './harness/appPage';
import { expectCalls } from './harness/expectCalls';
import { expectFileSent } from './harness/expectFileSent';
import { openRequestForm } from './harness/openRequestForm';
import { walk } from './harness/walk';

const SENDING = 'InvioModuloRichiesta';

const openForm = async (app: AppPage) => {
  await app.open();
  await app.signIn('marco.ferri@example.it');
  await app.see('Ciao Marco');
  await openRequestForm(app);
};

const waitForSending = (app: AppPage, isPossible: boolean) =>
  app.page.getByRole('button', { name: 'Invia richiesta', disabled: !isPossible }).waitFor();

walk(
  'a request with a photo reaches the agency, and its form closes after the confirmation',
  async ({ app, backend }) => {
    await openForm(app);
    await app.type('Inserisci la tua richiesta', '   ');
    await waitForSending(app, false);
    await app.type('Inserisci la tua richiesta', 'Vorrei una copia della polizza');
    await waitForSending(app, true);

    await backend.injectFault('UploadFile', { hold: true });
    await app.attach('libretto.jpg');
    await waitForSending(app, false);
    await backend.release();
    await waitForSending(app, true);
    await app.press('Invia richiesta');
    await app.see('Richiesta inviata correttamente');

    await expectCalls(backend, SENDING, 1);
    const [{ params }] = await backend.received(SENDING);
    await expectFileSent(backend, SENDING);
    if (params.TipoRichiesta !== 'ALTRE_RICHIESTE')
      throw new Error(`The request went out as ${JSON.stringify(params)}`);

    await app.back();
    await app.waitUntilHidden('Altre richieste');
    await app.see('Ciao Marco');
    // After sending, the form doesn't start another upload session.
    await expectCalls(backend, 'StartSession', 1);
  },
);

walk('a rejected request keeps its text and photo, and can be sent again', async ({ app, backend }) => {
  await openForm(app);
  await app.type('Inserisci la tua richiesta', 'Vorrei una copia della polizza');
  await app.attach('libretto.jpg');
  await waitForSending(app, true);
  await backend.injectFault(SENDING, { body: { Success: false } });
  await app.press('Invia richiesta');
  await app.see('Ops! Qualcosa è andato storto... Riprova più tardi');
  await app.press('Ho capito');

  await app.see('libretto.jpg');
  await app.press('Invia richiesta');
  await app.see('Richiesta inviata correttamente');
  await app.press('Ho capito');
  await app.waitUntilHidden('Altre richieste');
});

walk('a request whose response is lost reaches the agency once', async ({ app, backend }) => {
  await openForm(app);
  await app.type('Inserisci la tua richiesta', 'Vorrei una copia della polizza');
  await waitForSending(app, true);
  await backend.injectFault(SENDING, { dropResponse: true });
  await app.press('Invia richiesta');
  await app.see('Ops! Qualcosa è andato storto... Riprova più tardi');
  await app.press('Ho capito');

  await app.press('Invia richiesta');
  await app.see('Hai già effettuato una richiesta di tipo "Altre richieste".');
  await app.press('Ho capito');
  await waitForSending(app, true);
  await expectCalls(backend, SENDING, 1);
});

walk('a tap beside the "discard changes" sheet removes the photos, "back" doesn\'t', async ({ app }) => {
  await openForm(app);
  await app.type('Inserisci la tua richiesta', 'Vorrei una copia della polizza');
  await app.attach('libretto.jpg');
  await waitForSending(app, true);
  await app.press('Chiudi');
  await app.press('Continua modifica');
  await app.see('libretto.jpg');
  await app.press('Chiudi');
  await app.see('Elimina modifica');
  await app.back();
  await app.waitUntilHidden('Elimina modifica');
  await app.see('libretto.jpg');
  await app.press('Chiudi');
  // The sheet can't be pressed until its animation has ended.
  await app.page.getByRole('button', { name: 'Continua modifica' }).click({ trial: true });
  await app.page.mouse.click(5, 5);
  await app.waitUntilHidden('libretto.jpg');
  await waitForSending(app, true);

  await app.press('Chiudi');
  await app.press('Elimina');
  await app.waitUntilHidden('Altre richieste');
});
