import type { BackendControl } from './harness/backendControl';
import { pickSuggestion } from './harness/pickSuggestion';
import { readUntil } from './harness/readUntil';
import { searchClinics } from './harness/searchClinics';
import { signInToLusenta } from './harness/signInToLusenta';
import { walk } from './harness/walk';

const link = 'cvn://main/cerca_servizi';

const readSearches = async (backend: BackendControl) => {
  const calls = await backend.received('DispatcherBaApp');
  return calls.map(({ params }) => params.ServiceId).filter((id) => id !== 'getListaNazioni');
};

/** Waits until the health network has received this many requests. Fails if it has received others. */
const askedFor = async (backend: BackendControl, ...expected: string[]) => {
  const searches = await readUntil(
    () => readSearches(backend),
    ({ length }) => length >= expected.length,
  );
  if (searches.join() !== expected.join()) throw new Error(`It was asked for ${searches.join()}`);
};

walk('clinics load once their filters are set, and again when these change', async ({ app, backend }) => {
  await app.open({ link });
  await app.signIn('silvia.leone@example.it');
  await searchClinics(app);
  await app.press('Salute Piena');
  await app.see('Modifica ricerca');
  await app.type('Cognome medico convenzionato', 'Rossi');
  await app.press('Chiudi');
  await app.waitUntilHidden('Modifica ricerca');
  await askedFor(backend, 'getStrutture');

  await app.press('Salute Piena');
  await app.press('Estero');
  await pickSuggestion(app, 'Cerca nazione estera', 'fra', 'Francia');
  await app.press('Applica filtri');
  await app.see('Mostra filtri');
  await askedFor(backend, 'getStrutture', 'getStruttureEstere');
});

walk(
  "a place that fails to load isn't selected, and the map stays where it was",
  async ({ app, backend }) => {
    await app.open({ company: '3', link });
    await signInToLusenta({ app, backend }, 'chiara.donati@example.it');
    await app.press('Centri liquidazione');
    await app.press('Applica filtri');
    await backend.injectFault('place/details', { status: 401 });
    await pickSuggestion(app, 'Cerca luogo', 'Ver', 'Verona, VR, Italia');
    await app.see('Si è verificato un errore. Riprova più tardi');
    await app.press('Ho capito');
    await app.see('Cerca luogo');
  },
);

walk('the glass repair chains open their sites', async ({ app }) => {
  await app.open({ link });
  await app.signIn();
  await app.press('Centri cristalli');
  const asked = app.page.context().waitForEvent('request', (request) => request.url().includes('vetrocar'));
  await app.press('Vetrocar');
  await asked;
});
