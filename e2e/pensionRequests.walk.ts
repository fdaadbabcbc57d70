import type { AppPage } from './harness/appPage';
import { expectCalls } from './harness/expectCalls';
import { openService } from './harness/openService';
import { signInToLusenta } from './harness/signInToLusenta';
import { walk } from './harness/walk';

const CREATING = 'CreazioneTicketIORP';
const ATTACHING = 'UploadAllegatiENotaIORP';

const openForm = (app: AppPage, name: string) => openService(app, 'Fondo Giovane', name);

const write = async (app: AppPage, title: string) => {
  await app.type(title, 'Costi');
  await app.type('Inserisci la tua richiesta', 'Quanto costa cambiare linea?');
};

walk('a question to the pension fund is sent once, with its file', async ({ app, backend }) => {
  await app.open({ link: 'cvn://main/polizza/2' });
  await app.signIn('lucia.ferraro@example.it');
  await openForm(app, 'Richiesta informazioni');
  await write(app, 'Dai un titolo alla tua richiesta');
  await app.attach('domanda.jpg', 'Aggiungi allegato facoltativo');
  await backend.next(CREATING, { delayMs: 1000 });
  await app.page.getByRole('button', { name: 'Invia richiesta' }).dblclick();
  await app.see('Richiesta inviata correttamente');
  await app.back();
  await app.press('Consulta le tue richieste');
  await app.press('Costi');
  await app.see('Quanto costa cambiare linea?');

  await expectCalls(backend, CREATING, 1);
  const [{ params }] = await backend.received(ATTACHING);
  const [upload] = await backend.received('UploadFile');
  if (params.SessionID !== upload.params.SessionId) throw new Error('The file stayed behind.');
});

walk('a complaint that the fund refuses keeps its text, and is sent again', async ({ app, backend }) => {
  await app.open({ link: 'cvn://main/polizza/2', company: '3' });
  await signInToLusenta({ app, backend }, 'paolo.gatti@example.it');
  await openForm(app, 'Reclamo');
  await app.press('Prosegui richiesta reclamo');
  await write(app, 'Dai un titolo al tuo reclamo');
  await backend.next(CREATING, { body: { Success: false } });
  await app.press('Invia richiesta');
  await app.see('Ops! Qualcosa è andato storto... Riprova più tardi');
  await app.press('Ho capito');
  await app.press('Invia richiesta');
  await app.see('Richiesta inviata correttamente');
  await app.press('Ho capito');
  await app.seeNoMore('Invia richiesta');
});
