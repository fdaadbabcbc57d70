/*
 * Searches the archive of requests that customers have sent about pensions and savings. The first
 * walk recovers from a failed load, combines the filters for type and state, and opens the
 * documents of one request. The other two share `findVariation`, and differ in the company and the
 * way of signing in.
 */
import type { AppPage } from './harness/appPage';
import { expectCalls } from './harness/expectCalls';
import { openPensions } from './harness/openPensions';
import { openService } from './harness/openService';
import { signInToLusenta } from './harness/signInToLusenta';
import { walk } from './harness/walk';

const TICKETS = 'GetListaTicketIORP';
const NONE = 'Nessuna richiesta presente';
const REQUESTS = 'Consulta le tue richieste';
const DOCUMENTS = 'Visualizza e scarica documenti';

/**
 * Expects the document to be displayed as an image with the same name as its button, then returns
 * to the list of documents.
 */
const openDocument = async (app: AppPage, name: string) => {
  await app.press(name);
  await app.page.getByRole('img', { name }).waitFor();
  await app.back();
};

walk('requests to a pension fund can be filtered, and their documents opened', async ({ app, backend }) => {
  await openPensions({ app, backend });
  await app.see('Fondo Giovane');
  await backend.injectFault(TICKETS, { body: { Success: false }, times: 2 });
  await openService(app, 'Fondo Giovane', REQUESTS);
  await app.press('Riprova');
  await app.see('Richieste chiuse');
  await app.press('Seleziona tipologia');
  await app.press('Reclami');
  await app.see(NONE);
  await app.press('Seleziona stato');
  await app.press('In attesa del tuo riscontro');
  // Both filters apply together: complaints showed no entry until this state was picked as well.
  await app.waitUntilHidden(NONE);
  await app.see('Versamento non registrato');
  await app.press('Seleziona tipologia');
  await app.press('Richiesta di modifica');

  await app.press('Cambio di comparto');
  await app.press(DOCUMENTS);
  await openDocument(app, 'Cambio di comparto');
  await openDocument(app, 'modulo.pdf');
  await openDocument(app, 'documento-identita.jpg');
  await openDocument(app, 'documento-identita.jpg');
  // Four openings above, two of them of the same file, add up to a single call, so reopening a
  // document must not fetch it again.
  await expectCalls(backend, 'GetAllegato', 1);
  await app.press('Chiudi');
  await app.see(DOCUMENTS);
  await app.back();
  await app.see('Tutti gli stati');
});

const findVariation = async (app: AppPage) => {
  await openService(app, 'Domani Sicuro', REQUESTS);
  await app.press('Seleziona tipologia');
  await app.press('Richiesta Variazione');
  await app.press('Variazione premio ricorrente');
  await app.see('Da quale mese vuole il nuovo premio?');
};

walk('employees find the requests about their savings', async ({ app }) => {
  await app.open({ link: 'cvn://main/polizza/2' });
  await app.signIn('paola.serra@example.it');
  await findVariation(app);
});

walk("Lusenta's employees find the requests about their savings", async ({ app, backend }) => {
  await app.open({ link: 'cvn://main/polizza/2', company: '3' });
  await signInToLusenta({ app, backend }, 'luca.moretti@example.it');
  await findVariation(app);
});
