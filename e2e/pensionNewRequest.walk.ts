/*
 * Takes one change request for a pension through the whole form: choosing the type, attaching
 * documents, checking the summary and sending. On the way, the documentation fails to load and the
 * first submission is rejected, so the form has to keep its content and let the customer correct
 * it.
 */
import { expectCalls } from './harness/expectCalls';
import { openPolicy } from './harness/openPolicy';
import { walk } from './harness/walk';

const CREATION = 'CreazioneTicketIORP';

walk('a pension is changed with the form of its fund, which is sent once', async ({ app, backend }) => {
  await app.open({ link: 'cvn://main/polizza/2' });
  await app.signIn('lucia.ferraro@example.it');
  await openPolicy(app, 'Fondo Giovane');
  await app.press('Gestisci la tua polizza');
  await backend.next('GetAlberoDocumentiIORP', { status: 500, times: 3 });
  await app.press('Nuova modifica');
  await app.see('Impossibile caricare la documentazione. Riprova più tardi.');
  await app.press('Ho capito');
  await app.press('Riprova');

  await app.press('bottone aiuto');
  await app.see('Stampa e compila il modulo');
  await app.press('Ho capito');
  await app.press('Seleziona la tipologia');
  await app.press('Modifica della posizione');
  // The type is chosen before the request, and both are needed before the form continues.
  await app.press('Seleziona la richiesta');
  await app.press('Cambio di comparto');
  await app.press('Continua');

  await app.press('Cambio di comparto');
  await app.back();
  await app.attach('modulo.jpg', 'Carica documento');
  await app.attach('delega.jpg', 'Aggiungi documento');
  await app.type('Scrivi qui il tuo messaggio', 'Vorrei cambiare comparto');
  await app.press('Continua');

  await app.see('Vorrei cambiare comparto');
  await backend.next(CREATION, { body: { Success: false } });
  await app.press('Invia richiesta');
  await app.press('Ho capito');
  // Returns from the summary to the documents, where one of the two files is removed before the
  // next attempt.
  await app.page.getByRole('button', { name: 'Modifica' }).last().click();
  await app.press('Elimina delega.jpg');
  await app.press('Continua');
  await app.seeNoMore('delega.jpg');
  await app.page.getByRole('button', { name: 'Invia richiesta' }).dblclick();
  await app.see('Richiesta inviata correttamente');
  // The rejected attempt is one call and the double click must add only one more, which makes two.
  await expectCalls(backend, CREATION, 2);
  await app.back();
  await app.press('Consulta le tue richieste');
  await app.see('Cambio di comparto');
});
