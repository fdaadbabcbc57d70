/*
 * Opens policies of several kinds and goes through the tabs and panels of their pages: data,
 * guarantees, documents, insured people and funds. Each walk signs in as a customer with a
 * suitable policy and waits for a text that belongs to the tab it has just opened. One walk
 * changes the documents between two loads, to see what happens to a selected tab that no longer
 * exists.
 */
import { openPolicy } from './harness/openPolicy';
import { signInToLusenta } from './harness/signInToLusenta';
import { walk } from './harness/walk';

walk('a car policy shows its data, its guarantees and a document', async ({ app }) => {
  await app.open({ link: 'cvn://main/polizza/0' });
  await app.signIn('mirko.santoro@example.it');
  await openPolicy(app, 'Guida Connessa');
  await app.see('Frazionamento');
  await app.press('Garanzie');
  await app.see('Targa - GB210RS');
  await app.press('Incendio e furto');
  await app.see('9.800 €');
  await app.press('Chiudi');
  const closedPanel = (await app.page.getByText('Gestisci polizza').boundingBox())!;
  // The closed panel stays in the page, so its presence proves nothing and its position is
  // measured. Its title must start at or below the bottom edge: on a screen 800 high, 800 passes
  // and 799 fails.
  if (closedPanel.y < app.page.viewportSize()!.height) throw new Error('The closed panel shows.');
  await app.press('Documenti');
  await app.press('Polizza firmata');
  // The document is shown as an image, so it is found by its role and name instead of by text.
  await app.page.getByRole('img', { name: 'Polizza firmata' }).waitFor();
  await app.back();
  await app.see('Documenti contrattuali');
});

walk('the first tab opens when a refresh removes the selected one', async ({ app, backend }) => {
  await app.open({ link: 'cvn://main/polizza/0', company: '3' });
  await signInToLusenta({ app, backend }, 'elisa.bruni@example.it');
  await openPolicy(app, 'Guida Connessa');
  await app.press('Altri documenti');
  await app.see('Guida ai servizi');

  const only = { Etichetta: 'Condizioni di polizza', Link: 'https://documenti.example/1' };
  // Set while the second tab of documents is open, so the refresh is what gets the shorter list.
  // With one document left, that tab has no reason to exist.
  await backend.injectFault('GetDocumentiByPolizza', { body: { GetDocumentiByPolizzaResult: [only] } });
  await app.press('Aggiorna i dati visualizzati');
  await app.waitUntilHidden('Altri documenti');
  // This text belongs to the first tab, which has to take over without a press from the customer.
  await app.see('Contraente');
  await app.press('Documenti');
  await app.see('Condizioni di polizza');
  // The remaining document fills one section and leaves another empty, so its name and this
  // message appear together.
  await app.see('Non sono presenti documenti');
});

walk('an insured person can be found by name among seven', async ({ app }) => {
  await app.open({ link: 'cvn://main/polizza/4' });
  await app.signIn('mirko.santoro@example.it');
  await openPolicy(app, 'Salute Piena');
  await app.press('Visualizza assicurati');
  await app.see('Noemi Grandi');
  // The capitals are deliberate: the search has to find the name whatever its case.
  await app.type('Cerca persone', 'GIADA');
  // The others must disappear first, because the name being searched for could have been in the
  // unfiltered list as well.
  await app.waitUntilHidden('Noemi Grandi');
  await app.see('Giada Grandi');
  await app.press('Chiudi');
  await app.see('Salute Piena');
});

walk('a savings policy shows its funds and explains their values', async ({ app, backend }) => {
  await app.open({ link: 'cvn://main/polizza/2', company: '3' });
  await signInToLusenta({ app, backend }, 'teresa.longo@example.it');
  await openPolicy(app, 'Domani Sicuro');
  await app.see('LINEA PRUDENTE');
  await app.see('Totale controvalore');
  await app.press('bottone aiuto');
  await app.see('Calcolo Valori');
  await app.see('Stato pagamento');
  await app.press('Chiudi');
  // Closing the explanation has to bring the customer back to the funds, not to the list of
  // policies.
  await app.see('LINEA PRUDENTE');
});
