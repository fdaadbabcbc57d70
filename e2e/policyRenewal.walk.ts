/*
 * Requests prices for renewals, continues renewals on the embedded site, and opens the payment and
 * estimator pages that lead on from vouchers and products. Double clicks, refused requests and
 * lost responses are used to show that a request isn't repeated by accident. The proof is either
 * the number of calls received or the page that ends up in the iframe.
 */
import type { AppPage } from './harness/appPage';
import { expectCalls } from './harness/expectCalls';
import { openRoute } from './harness/openRoute';
import { signInToLusenta } from './harness/signInToLusenta';
import { walk } from './harness/walk';

const ASK = 'Richiedi prezzo di Rinnovo';
const DISCOVER = 'Scopri rinnovo';
const GO_ON = 'Visualizza dettaglio proposta';

const ENCRYPT = 'EncryptAES';
const PRICE = 'SendPreventivo';

/** Several policies of a list may have this button. */
const pressButton = (app: AppPage, button: string, index = 0) =>
  app.page.getByRole('button', { name: button }).nth(index).click();

walk("a renewal's price is requested once, and not before it is available", async ({ app, backend }) => {
  await app.open({ link: 'cvn://main/polizza/5' });
  await app.signIn('sandro.vitale@example.it');
  await app.see('Impresa Tranquilla');
  // The buttons are counted from 0, so this is the second policy, which is still too early to
  // renew. The first one, pressed further down, can be requested.
  await pressButton(app, ASK, 1);
  await app.see('La tua richiesta di rinnovo non è ancora disponibile');
  await app.press('Chiudi');

  await pressButton(app, ASK);
  await app.see(/^Richiedi un rinnovo della tua polizza Impresa Tranquilla n° 120/);
  await app.press(ASK);
  await app.see(/^Proseguendo chiederai/);
  // The backend answers this request with a clear refusal, so the customer may ask again, unlike
  // after a lost response.
  await backend.injectFault(PRICE, { body: { Success: false } });
  await app.press('Conferma');
  await app.see(/^Ops!/);
  await app.press('Ho capito');
  await app.press(ASK);
  await app.page.getByRole('button', { name: 'Conferma' }).dblclick();
  await app.see('Richiesta inviata correttamente');
  await app.press('Ho capito');
  await app.waitUntilHidden(ASK);
  await app.see(/^Richiedi un rinnovo della tua polizza Impresa Tranquilla/);
  // One call was refused and one came from the double click. A third would mean that both clicks
  // were sent.
  await expectCalls(backend, PRICE, 2);
});

walk("a renewal's price can't be requested again after its response was lost", async ({ app, backend }) => {
  await app.open({ company: '3', link: 'cvn://main/polizza/5' });
  await signInToLusenta({ app, backend }, 'nora.ferrante@example.it');
  await app.see('Impresa Tranquilla');
  await pressButton(app, ASK);
  await backend.injectFault(PRICE, { dropResponse: true });
  // Both attempts have to end with the same error. The button must still be there for the second
  // one, and is expected to be gone only after it.
  for (let attempt = 1; attempt <= 2; attempt += 1) {
    await app.press(ASK);
    await app.press('Conferma');
    await app.see(/^Ops!/);
    await app.press('Ho capito');
  }
  await app.waitUntilHidden(ASK);
  await app.back();
  // The list has to agree with the page, although the app never got a response that confirmed the
  // request.
  await app.see('Rinnovo richiesto');
});

walk(
  "a renewal continues on the company's site, unchanged or with new conditions",
  async ({ app, backend }) => {
    await app.open({ link: 'cvn://main/polizza/6' });
    await app.signIn('sandro.vitale@example.it');
    await app.press(DISCOVER);
    await app.see('Proposta di rinnovo');
    // Encryption may already have been used on the way here, so the calls are counted from this
    // point: with 2 before, the double click must make it 3.
    const before = (await backend.received(ENCRYPT)).length;
    await app.page.getByRole('button', { name: GO_ON }).first().dblclick();
    await app.seeInIframe('/sites/corvena/rinnovi-app');
    await expectCalls(backend, ENCRYPT, before + 1);
    await app.press('Indietro');
    await app.press(GO_ON);
    await app.seeInIframe('/sites/corvena/rinnovi-app');
    await app.press('Indietro');
    await app.see('Proposta di vendita');
  },
);

walk('a customer with overdue payments is sent to the agency to renew', async ({ app, backend }) => {
  await app.open({ company: '3', link: 'cvn://main/polizza/0' });
  await signInToLusenta({ app, backend }, 'nora.ferrante@example.it');
  await app.see('Guida Serena Famiglia');
  await app.press(DISCOVER);
  await app.see('Proposta di rinnovo');
  await app.press('Visualizza dettaglio pagamento');
  await app.see(/problema nei tuoi pagamenti$/);
  await app.press('Ok, capito');
  // Closing the message returns to the proposal, so the customer isn't stranded on an empty page.
  await app.see('Proposta di rinnovo');
});

walk('vouchers open the policies that they can be spent on', async ({ app }) => {
  await app.open({ link: 'cvn://main/polizza/0' });
  await app.signIn('sandro.vitale@example.it');
  await app.see(DISCOVER);
  // The same route shows two kinds of vouchers, and the flag decides which: 115,00 here, 300,00
  // below.
  await openRoute(app.page, 'RefundsInfo', { special: true });
  await app.see('115,00 €');
  await app.press('Dettaglio del tuo Premio Speciale');
  await app.see('Voucher del valore di 75,00 €');
  await app.press('Chiudi');

  await openRoute(app.page, 'RefundsInfo', { special: false });
  await app.see('300,00 €');
  await app.press('Dettaglio del tuo Bonivel');
  await app.see('Accumulato nel 2024');
  await app.press('Rinnova');
  await app.see('Scegli polizza');
  // The policy chosen from the vouchers leads directly to its payment page, which the button for
  // the summary confirms.
  await app.press('Salute Piena');
  await app.see('Invia email di riepilogo');
  await app.back();
  await app.see('Veicoli e viaggi');
});

walk('the estimator opens only the product that was pressed last', async ({ app, backend }) => {
  await app.open({ link: 'cvn://main/preventivatore' });
  await app.signIn();
  await app.see('Famiglia');
  // One held call for each of the two products. Both are released together after the second press,
  // so the app has to drop the first product by itself, whichever response arrives first.
  await backend.injectFault(ENCRYPT, { hold: true, times: 2 });
  await app.press('Auto');
  await app.press('Viaggio');
  await backend.release();
  await app.seeInIframe('preventivatore_viaggi');
});

walk("Lusenta's estimator has its own products", async ({ app, backend }) => {
  // The values are set before the app opens, so that it starts with them. They concern two other
  // products, and Vita must still open.
  await backend.remoteConfig({ preventivatore_auto: 'disabled', preventivatore_casa: 'soon' });
  await app.open({ company: '3', link: 'cvn://main/preventivatore' });
  await signInToLusenta({ app, backend }, 'nora.ferrante@example.it');
  await app.press('Vita');
  await app.seeInIframe('preventivatore_vita');
});
