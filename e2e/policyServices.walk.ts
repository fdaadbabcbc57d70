/*
 * Uses the services that a policy's page offers: the tow truck, open claims, a suspension and a
 * complaint. Most are reached through the panel for managing the policy, which must be showing
 * again after a service is closed. Repeated actions matter most here: a double tap, and a request
 * made a second time, also after the app was reopened.
 */
import { openPolicy } from './harness/openPolicy';
import { signInToLusenta } from './harness/signInToLusenta';
import { walk } from './harness/walk';

const MANAGE = 'Gestisci la tua polizza';
const TOW_TRUCK = 'Richiedi carroattrezzi';
const ROADSIDE = '/sites/roadside/intake';
const SUSPENSION = 'Sospensione o riattivazione';
const ALREADY_ASKED = `Hai già effettuato una richiesta di tipo "${SUSPENSION}".`;

walk('a double tap opens the tow truck service once', async ({ app, backend }) => {
  await app.open({ link: 'cvn://main/polizza/0' });
  await app.signIn('anna.bianchi@example.it');
  await openPolicy(app, 'Guida Connessa');
  // The delay of a second keeps the first tap in progress when the second one arrives. With a
  // quick response, the service might open before there was anything to repeat.
  await backend.injectFault('EncryptAES', { delayMs: 1000, times: 3 });
  await app.page.getByText(TOW_TRUCK).first().dblclick();
  await app.seeInIframe(ROADSIDE);
  await app.press('Indietro');
  // This works only if one step back was enough. A service opened twice would leave its second
  // page on top of the policy.
  await app.press(MANAGE);
  await app.press(TOW_TRUCK);
  await app.seeInIframe(ROADSIDE);
  await app.press('Indietro');
  await app.see('Altri servizi');
});

walk("a policy's page opens its open claims", async ({ app }) => {
  await app.open({ link: 'cvn://main/polizza/0' });
  await app.signIn('mirko.santoro@example.it');
  await openPolicy(app, 'Guida Connessa');
  await app.page.getByText('Hai un sinistro aperto').first().click();
  await app.back();
  await app.see('Aggiornamenti');
});

walk('a suspension that was already requested shows a message, even after a restart', async ({ app }) => {
  await app.open({ link: 'cvn://main/polizza/5' });
  await app.signIn('mirko.santoro@example.it');
  await openPolicy(app, 'Impresa Tranquilla');
  await app.press(MANAGE);
  await app.press(SUSPENSION);
  await app.press('Invia richiesta');
  await app.press('Ho capito');
  // The first request was confirmed, so the same choice now leads to a message instead of the
  // form.
  await app.press(SUSPENSION);
  await app.see(ALREADY_ASKED);
  await app.press('La tua agenzia');
  await app.see('Prendi appuntamento');

  // Opening the app again discards what it held in memory, so the earlier request has to be known
  // from elsewhere.
  await app.open({ link: 'cvn://main/polizza/5' });
  await app.signIn('mirko.santoro@example.it');
  await app.press('Impresa Tranquilla');
  await app.press(MANAGE);
  await app.press(SUSPENSION);
  await app.see(ALREADY_ASKED);
  await app.press('Ho capito');
  await app.see('Gestisci polizza');
});

walk(
  'a complaint about a pension can be changed into a request for information',
  async ({ app, backend }) => {
    await app.open({ link: 'cvn://main/polizza/3', company: '3' });
    await signInToLusenta({ app, backend }, 'elisa.bruni@example.it');
    await openPolicy(app, 'Pensione Attiva');
    await app.see(/^Vuoi valutare la coerenza/);
    await app.back();
    await app.press(MANAGE);
    await app.press('Reclamo');
    await app.see('Prosegui richiesta reclamo');
    await app.back();
    // The question must be gone before the complaint is chosen again, otherwise the text checked
    // above could be a leftover.
    await app.waitUntilHidden('Prosegui richiesta reclamo');
    await app.press('Reclamo');
    // The second time the customer leaves the complaint for a request for information, and the
    // button for sending shows that its form has opened.
    await app.press('Apri richiesta informazioni');
    await app.see('Invia richiesta');
  },
);
