/*
 * Sends the three kinds of request that a pension offers: a question, a complaint and a change.
 * Each walk sends from a form opened on "Fondo Giovane" and expects a confirmation; the question
 * and the change are then looked up among the customer's requests. Double clicks and rejected
 * calls show that nothing is sent twice and nothing that was entered is lost.
 */
import type { AppPage } from './harness/appPage';
import { expectCalls } from './harness/expectCalls';
import { expectFileSent } from './harness/expectFileSent';
import { openPensions } from './harness/openPensions';
import { openPolicy } from './harness/openPolicy';
import { openService } from './harness/openService';
import { walk } from './harness/walk';

const CREATING = 'CreazioneTicketIORP';

const openForm = (app: AppPage, name: string) => openService(app, 'Fondo Giovane', name);

/**
 * Only the label of the title field differs between the forms. "Costi" is also the name under
 * which the question is found later.
 */
const write = async (app: AppPage, title: string) => {
  await app.type(title, 'Costi');
  await app.type('Inserisci la tua richiesta', 'Quanto costa cambiare linea?');
};

walk('a question to the pension fund is sent once, with its file', async ({ app, backend }) => {
  await openPensions({ app, backend });
  await openForm(app, 'Richiesta informazioni');
  await write(app, 'Dai un titolo alla tua richiesta');
  await app.attach('domanda.jpg', 'Aggiungi allegato facoltativo');
  // The delay keeps the first call unanswered while the second click of the double click arrives;
  // exactly one call may result.
  await backend.injectFault(CREATING, { delayMs: 1000 });
  await app.page.getByRole('button', { name: 'Invia richiesta' }).dblclick();
  await app.see('Richiesta inviata correttamente');
  await app.back();
  await app.press('Consulta le tue richieste');
  await app.press('Costi');
  await app.see('Quanto costa cambiare linea?');

  await expectCalls(backend, CREATING, 1);
  await expectFileSent(backend, 'UploadAllegatiENotaIORP');
});

walk(
  'a complaint that the pension fund rejects keeps its text, and can be sent again',
  async ({ app, backend }) => {
    await openPensions({ app, backend }, 'lusenta');
    await openForm(app, 'Reclamo');
    await app.press('Prosegui richiesta reclamo');
    await write(app, 'Dai un titolo al tuo reclamo');
    await backend.injectFault(CREATING, { body: { Success: false } });
    await app.press('Invia richiesta');
    await app.see('Ops! Qualcosa è andato storto... Riprova più tardi');
    await app.press('Ho capito');
    // The form isn't filled in again, so this attempt succeeds only if the text was kept.
    await app.press('Invia richiesta');
    await app.see('Richiesta inviata correttamente');
    await app.press('Ho capito');
    await app.waitUntilHidden('Invia richiesta');
  },
);

walk('a pension is changed with the form of its fund, which is sent once', async ({ app, backend }) => {
  await openPensions({ app, backend });
  await openPolicy(app, 'Fondo Giovane');
  await app.press('Gestisci la tua polizza');
  // Set before the form is opened, so that its documentation fails to load and "Riprova" has
  // something to repair.
  await backend.injectFault('GetAlberoDocumentiIORP', { status: 500, times: 3 });
  await app.press('Nuova modifica');
  await app.see('Impossibile caricare la documentazione. Riprova più tardi.');
  await app.press('Ho capito');
  await app.press('Riprova');

  await app.press('bottone aiuto');
  await app.see('Stampa e compila il modulo');
  await app.press('Ho capito');
  await app.press('Seleziona la tipologia');
  await app.press('Modifica della posizione');
  // The request is picked after its type, and only then does the form continue.
  await app.press('Seleziona la richiesta');
  await app.press('Cambio di comparto');
  await app.press('Continua');

  await app.press('Cambio di comparto');
  await app.back();
  await app.attach('modulo.jpg', 'Carica documento');
  await app.attach('delega.jpg', 'Aggiungi documento');
  await app.type('Scrivi qui il tuo messaggio', 'Vorrei cambiare comparto');
  await app.press('Continua');

  await app.see('Verifica i dati');
  // Leaves the summary and returns to it, to prove that the message outlasts the step back.
  await app.back();
  await app.press('Continua');
  await app.see('Vorrei cambiare comparto');
  await backend.injectFault(CREATING, { body: { Success: false } });
  await app.press('Invia richiesta');
  await app.press('Ho capito');
  // More than one button can match this name, and the last leads to the documents.
  await app.page.getByRole('button', { name: 'Modifica' }).last().click();
  await app.press('Elimina delega.jpg');
  await app.press('Continua');
  await app.waitUntilHidden('delega.jpg');
  await app.page.getByRole('button', { name: 'Invia richiesta' }).dblclick();
  await app.see('Richiesta inviata correttamente');
  // One call was rejected and the double click may add just one, so two is the exact number.
  await expectCalls(backend, CREATING, 2);
  await app.back();
  await app.press('Consulta le tue richieste');
  await app.see('Cambio di comparto');
});
