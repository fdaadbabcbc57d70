/*
 * Replies to a pension fund within an existing request, with text and a file or with a file alone.
 * Both walks open the same request of "Fondo Giovane", provoke errors on the way and finally
 * compare what the backend received. A reply counts as accepted when the send button has left the
 * page.
 */
import type { AppPage } from './harness/appPage';
import type { BackendControl } from './harness/backendControl';
import { expectCalls } from './harness/expectCalls';
import { expectFileSent } from './harness/expectFileSent';
import { openPensions } from './harness/openPensions';
import { openService } from './harness/openService';
import { walk } from './harness/walk';

const REPLY = 'UploadAllegatiENotaIORP';
const FAILED = 'Si è verificato un errore durante il caricamento dei documenti';

const openRequests = (app: AppPage) => openService(app, 'Fondo Giovane', 'Consulta le tue richieste');

/** No further reply is possible after one was accepted. */
const seeNoReply = (app: AppPage) =>
  app.page.getByRole('button', { name: 'Invia' }).waitFor({ state: 'detached' });

const expectReply = async (backend: BackendControl, text: string) => {
  // Takes the latest call, because a rejected reply is recorded before the accepted one. With no
  // call at all, the destructuring throws.
  const { params } = (await backend.received(REPLY)).at(-1)!;
  if (params.Nota !== text) throw new Error(`The fund received the reply ${params.Nota}`);
  await expectFileSent(backend, REPLY);
};

walk(
  'a reply to the pension fund with text and file can be sent again after an error',
  async ({ app, backend }) => {
    await openPensions({ app, backend });
    await openRequests(app);
    await app.press('Cambio di comparto');
    await app.see('Comunicazioni con Corvena');
    await app.see('senza firma');

    await app.type('Scrivi qui il tuo messaggio', 'Ecco il modulo firmato');
    // While the upload is held, the reply can't be sent; otherwise it could leave without its
    // file.
    await backend.injectFault('UploadFile', { hold: true });
    await app.pickFile('firmato.jpg');
    await app.page.getByRole('button', { name: 'Invia', disabled: true }).waitFor();
    await backend.release();
    await app.press('Documenti caricati');
    await app.see('firmato.jpg');
    await app.press('Chiudi');

    await backend.injectFault(REPLY, { body: { Success: false } });
    await app.press('Invia');
    await app.press('Ho capito');
    // Sent again without typing or picking anything, so text and file must have survived the
    // rejection. This makes the second of the two calls counted below.
    await app.press('Invia');
    await seeNoReply(app);
    await app.see('Ecco il modulo firmato');
    await app.see('Richiesta aperta');
    await expectCalls(backend, REPLY, 2);
    await expectReply(backend, 'Ecco il modulo firmato');
  },
);

walk(
  "a reply to Lusenta's fund may be a file only; a request that fails to load closes",
  async ({ app, backend }) => {
    await openPensions({ app, backend }, 'lusenta');
    await openRequests(app);
    await backend.injectFault('GetDettaglioTicketIORP', { body: { Success: false } });
    await app.press('Cambio di comparto');
    await app.press('Ho capito');
    await app.press('Cambio di comparto');
    await app.see('Comunicazioni con Lusenta');

    await backend.injectFault('UploadFile', { body: {} });
    await app.pickFile('mosso.jpg');
    await app.see(FAILED);
    await app.openDeepLink('cvn://main/tabs/menu');
    // The deep link would leave an unsent reply behind, so the app asks first; this answer stays
    // on the page.
    await app.press('Continua modifica');
    await app.press('Documenti caricati');
    await app.press('Elimina mosso.jpg');
    // The error belongs to the file that failed and has to disappear along with it.
    await app.waitUntilHidden(FAILED);

    await app.pickFile('firmato.jpg');
    await app.press('Invia');
    await seeNoReply(app);
    // No message was typed, and the fund receives this fixed text in its place.
    await expectReply(backend, 'Nessuna descrizione inserita');
  },
);
