import type { AppPage } from './harness/appPage';
import { pickSuggestion } from './harness/pickSuggestion';
import { searchClinics } from './harness/searchClinics';
import { signInToLusenta } from './harness/signInToLusenta';
import { walk } from './harness/walk';

const link = 'cvn://main/cerca_servizi';
const SHOPS = 'GetCarrozzerieByCoordinate';

const read = async (app: AppPage, place: string) => {
  // Other markers may cover this one.
  await app.page.getByTitle(place).dispatchEvent('click');
  await app.press('Dettagli');
  await app.page.getByRole('heading', { name: place }).waitFor();
  await app.press('Chiudi');
  await app.see('Cerca servizi');
};

walk(
  'car shops can be found without location permission, and show their details',
  async ({ app, backend }) => {
    await app.open({ link, position: 'refused' });
    await app.signIn();
    await app.see('Attiva la tua posizione');
    await app.back();
    await app.press('la tua posizione');
    await app.see('Non è stato possibile reperire la tua posizione.');
    await app.press('OK');

    await pickSuggestion(app, 'Cerca luogo', 'Mil', 'Milano, MI, Italia');
    const shops = app.page.getByTitle('Carrozzeria Milano');
    await shops.first().waitFor();
    await app.press('Mostra solo convenzionate QRT');
    const shown = await shops.count();
    await read(app, 'Carrozzeria Milano 3');
    if ((await shops.count()) !== shown) throw new Error('The map has changed');

    const calls = await backend.received(SHOPS);
    const { headers } = calls.at(-1)!;
    if (calls.length !== 2 || headers.authorization || !headers['x-gateway-apikey'])
      throw new Error(`${calls.length} calls, the last one with ${JSON.stringify(headers)}`);
  },
);

walk("the map shows clinics, an agent's agency, and agencies around a place", async ({ app, backend }) => {
  await app.open({ link, company: '3' });
  await signInToLusenta({ app, backend }, 'chiara.donati@example.it');
  await searchClinics(app);
  await read(app, 'Poliambulatorio Milano 3');

  await app.press('Agente');
  await pickSuggestion(app, 'Inserisci un agente', 'lau', 'Laura Fabbri');
  const agency = app.page.getByTitle('Bologna Centro');
  await agency.waitFor();
  // This agent's agency isn't on the map, so its details open directly.
  await pickSuggestion(app, 'Inserisci un agente', 'gal', 'Andrea Galli', 'Laura Fabbri');
  await app.press('Chiudi');
  await agency.waitFor({ state: 'detached' });

  await app.press('Agenzia');
  const near = app.page.getByTitle('Agenzia Milano 1');
  await near.waitFor();
  await pickSuggestion(app, 'Cerca luogo', 'Nap', 'Napoli, NA, Italia');
  await near.waitFor({ state: 'detached' });
  await app.press('la tua posizione');
  await near.waitFor();
});
