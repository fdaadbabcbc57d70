/*
 * Five walks check that the privacy consents on the screen and in the backend agree, above all
 * that a refusal isn't lost. They refuse consents, save them, and read the saved requests back in
 * a short form through expectSaved. The faults between these steps are a change from another
 * phone, a slow record, a rejected saving and a lost network. In each case the page has to show or
 * send what the backend holds, not what was last tapped.
 */
import { expectCalls } from './harness/expectCalls';
import { signInToLusenta } from './harness/signInToLusenta';
import { type WalkFixtures, walk } from './harness/walk';
import { watchRequests } from './harness/watchRequests';

const RECORD = 'GetClienteByCodiceCliente';
const SAVE = 'UpdateClienteByCodCliente';
const ACCESS_DATA = 'cvn://main/dati_di_accesso';
const ONE_BY_ONE = 'Singoli consensi.';

/** Number of consents in each saved request, and the names of those that were denied. */
const readSaved = async (backend: WalkFixtures['backend']) =>
  (await backend.received(SAVE)).map(({ params }) => {
    const flags = Object.keys(params).filter((name) => name.startsWith('FlagPrivacy'));
    // Twelve flags with one set to '0' give "12 FlagPrivacyComunicazioniConcorsiDigitale"; twelve
    // without a refusal give just "12".
    return [flags.length, ...flags.filter((name) => params[name] === '0')].join(' ');
  });

const expectSaved = async (backend: WalkFixtures['backend'], ...expected: string[]) => {
  await expectCalls(backend, SAVE, expected.length);
  const saved = await readSaved(backend);
  // The texts are compared joined, so the order of the requests counts, and so does the order of
  // the flags within each.
  if (saved.join() !== expected.join()) throw new Error(`Saved were: ${saved.join()}`);
};

walk('a denied consent is saved with the others, and is still denied later', async ({ app, backend }) => {
  await app.open({ link: ACCESS_DATA });
  await app.signIn();
  await app.press('Privacy');
  await app.press(ONE_BY_ONE);
  // The first consent is mandatory.
  await app.page.getByText('Nego il consenso').first().click();
  await app.see('Prestare il consenso è obbligatorio');
  await app.press('Ho capito');
  await app.press('Indietro');

  await app.press(ONE_BY_ONE);
  await app.press('No');
  await app.press('Conferma');
  // A double tap must save only once.
  await app.page.getByRole('button', { name: 'Salva' }).dblclick();
  await app.see('Dati di accesso');
  const refusal = '12 FlagPrivacyComunicazioniConcorsiDigitale';
  await expectSaved(backend, refusal);

  await app.press('Privacy');
  await app.page.getByText(/^Acconsento a tutte/).click();
  // Leaving without Salva must drop the consent just given to all. The next saving therefore still
  // contains the refusal.
  await app.back();
  await app.press('Privacy');
  await app.press('Salva');
  await app.see('Dati di accesso');
  await expectSaved(backend, refusal, refusal);
});

/** Saves a refusal as another phone of this customer would. */
const refuseElsewhere = async ({ app, backend }: WalkFixtures, consent: string) => {
  // Takes the token and the customer's data from the first request for the record, so the app must
  // have loaded it before; on an empty list this line throws.
  const [{ headers, params }] = await backend.received(RECORD);
  const { origin } = new URL(app.page.url());
  // The request goes past the app's own code, so the app can't know of the change until it loads
  // the record again.
  await app.page.request.post(`${origin}/backend/ws/ClienteApp/1.0/${SAVE}`, {
    headers: { authorization: String(headers.authorization) },
    data: { ...params, [consent]: '0' },
  });
};

walk('a consent that was refused on another phone stays refused', async ({ app, backend }) => {
  await app.open({ link: ACCESS_DATA });
  await app.signIn();
  await app.press('Privacy');
  await app.see(ONE_BY_ONE);
  await app.back();

  await refuseElsewhere({ app, backend }, 'FlagPrivacyserviziOnline');
  await app.press('Privacy');
  await app.press(ONE_BY_ONE);
  await app.press('No');
  await app.press('Conferma');
  await app.press('Salva');
  // The first entry is the other phone's request, which carries a single flag. The second comes
  // from the app and must contain both refusals.
  await expectSaved(
    backend,
    '1 FlagPrivacyserviziOnline',
    '12 FlagPrivacyComunicazioniConcorsiDigitale FlagPrivacyserviziOnline',
  );
});

walk('the consents wait for a record that is loading already', async ({ app, backend }) => {
  // The answer is held back until release, so the page opens while the request is under way. A
  // count of 1 then shows that it joined that request and started no other.
  await backend.injectFault(RECORD, { hold: true });
  await app.open({ link: ACCESS_DATA });
  await app.signIn();
  await app.press('Privacy');
  await backend.release();
  await app.see(ONE_BY_ONE);
  await expectCalls(backend, RECORD, 1);
});

walk('consents keep their values when the backend rejects the change', async ({ app, backend }) => {
  await app.open({ company: '3', link: ACCESS_DATA });
  await signInToLusenta({ app, backend }, 'matteo.rizzi@example.it');
  await app.press('Privacy');
  await app.page.getByText(/^Acconsento a tutte/).click();
  await backend.injectFault(SAVE, { body: { Success: false } });
  await app.press('Salva');
  await app.see('Si è verificato un errore, si prega di riprovare più tardi');
  await app.press('OK');
  await app.press('Privacy');
  await app.press('Salva');
  await app.see('Dati di accesso');
  // The rejected request is recorded too, with all twelve given. The second one is saved untouched
  // after reopening, so it shows the value from before: the refusal is back.
  await expectSaved(backend, '12', '12 FlagPrivacyComunicazioniConcorsiDigitale');
});

walk('a refusal that never reached the backend is not shown as saved', async ({ app }) => {
  const network = app.page.context();
  // Set up before the app opens, so that requests are watched from the start.
  const waitForRequests = watchRequests(app.page);
  const givenToAll = () => app.page.getByRole('button', { name: /^Acconsento a tutte/ });
  // Both conditions must hold for the same element: the button that gives all consents, and
  // selected.
  const expectGiven = () => givenToAll().and(app.page.locator('[aria-selected=true]')).waitFor();
  const deny = async () => {
    await app.press(ONE_BY_ONE);
    await app.press('No');
    await app.press('Conferma');
    await app.press('Salva');
  };
  await app.open({ link: ACCESS_DATA });
  await app.signIn();
  await app.press('Privacy');
  await expectGiven();
  // Requests still running would fail once the network is off and blur the cause of the error.
  await waitForRequests();

  await network.setOffline(true);
  await deny();
  await app.press('OK');
  await app.press('Privacy');
  await app.see('Riprova');
  await network.setOffline(false);
  // Riprova isn't pressed: the page has to load the record by itself when the network returns.
  await expectGiven();
});
