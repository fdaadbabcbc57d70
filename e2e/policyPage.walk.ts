/*
 * Opens policies from the lists, the archive and links, and checks their pages while the request
 * for the details is slow, held back or failing. Where a fault is set decides which load it
 * affects: before the app opens for the first one, after the page has loaded for a refresh. Texts
 * that must be absent are checked after one that proves the page is there, since an unloaded page
 * lacks them too.
 */
import { expectCalls } from './harness/expectCalls';
import { openPolicy } from './harness/openPolicy';
import { signInToLusenta } from './harness/signInToLusenta';
import { waitForIdle } from './harness/waitForIdle';
import { walk } from './harness/walk';

const DETAIL = 'GetDettaglioEstesoPolizza';
const MANAGE = 'Gestisci la tua polizza';

walk(
  'a policy with three vehicles opens with its tour, and its buttons open their pages',
  async ({ app, backend }) => {
    // The first details arrive 1.5 seconds late, so the page and its tour have to cope with data
    // that come after the page has opened.
    await backend.injectFault(DETAIL, { delayMs: 1500 });
    await app.open({ link: 'cvn://main/polizza/0' });
    await app.signIn('mirko.santoro@example.it');
    await app.press('Guida Connessa');
    await app.see('Ultimo premio pagato');
    await app.finishTour();
    await app.press('Vedi i tuoi 3 veicoli assicurati');
    await app.see('GK873TV');

    await app.press(MANAGE);
    await app.see('Gestisci polizza');
    await app.back();
    await app.press('bottone aiuto');
    await app.back();
    await app.press('Scopri rinnovo');
    await app.back();
    await app.see('Guida Connessa');
  },
);

walk("an archived policy can't be managed, not even after a refresh", async ({ app, backend }) => {
  await app.open({ link: 'cvn://main/archivio_polizze', company: '3' });
  await signInToLusenta({ app, backend }, 'elisa.bruni@example.it');
  await app.press('Guida Serena');
  await app.see('Garanzie');
  // The guarantees are on screen already, so the held response is that of the refresh and not of
  // the first load.
  await backend.injectFault(DETAIL, { hold: true });
  await app.press('Aggiorna i dati visualizzati');
  await app.see('Aggiornamento in corso');
  await backend.release();
  // The label of the button returns when the refresh has ended. Looking for the manage button
  // earlier would say nothing about the refreshed policy.
  await app.see('Aggiorna i dati visualizzati');
  await app.see('Garanzie');
  await app.waitUntilHidden(MANAGE);
});

walk('a customer is reminded once that the suspension of a policy ends', async ({ app }) => {
  await app.open({ link: 'cvn://main/polizza/0' });
  await app.signIn('mirko.santoro@example.it');
  await app.press('Guida Serena');
  await app.see('Scadenza sospensione');
  // Here the button of the reminder leads on to the policy, so its label takes the place of a
  // policy's name.
  await openPolicy(app, 'Ok');
  await app.back();
  await app.press('Guida Serena');
  await app.see(MANAGE);
  await app.waitUntilHidden('Scadenza sospensione');
});

walk('a policy that failed to load can be loaded again', async ({ app, backend }) => {
  await app.open({ link: 'cvn://main/polizza/6' });
  await app.signIn('anna.bianchi@example.it');
  await app.see('Casa Protetta');
  // The list is loaded before the fault is set. The failures must be spent on the first opening,
  // so that Riprova gets a normal response.
  await backend.injectFault(DETAIL, { status: 404, times: 3 });
  await app.press('Casa Protetta');
  await app.press('Riprova');
  await app.see(MANAGE);
});

walk("a policy's late response doesn't replace the policy opened since", async ({ app, backend }) => {
  await app.open({ link: 'cvn://main/polizza/0' });
  await app.signIn('carla.fontana@example.it');
  await app.see('Due Ruote');
  await backend.injectFault(DETAIL, { hold: true });
  await app.press('Due Ruote');
  // The first request must have reached the backend before the app moves on, or there would be no
  // late response to test.
  await expectCalls(backend, DETAIL, 1);
  await app.openDeepLink('cvn://main/polizza/6');
  await openPolicy(app, 'Casa Protetta');
  await backend.release();
  // The released response needs time to reach the app. Without this wait, the checks below could
  // pass before it had a chance to replace the open policy.
  await waitForIdle(app.page);
  await app.see('Assistenza casa');
  await app.see(MANAGE);
});
