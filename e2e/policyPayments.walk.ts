/*
 * Pays renewals and instalments with vouchers, and checks both the amounts on screen and the calls
 * that the backend received. A payment is opened from its list or by its route, a voucher is
 * chosen, and the summary is sent by e-mail. The later walks lose the response to a renewal and
 * then make sure that it is neither sent twice nor forgotten, which they prove by counting calls
 * over the whole walk.
 */
import type { AppPage } from './harness/appPage';
import type { BackendControl } from './harness/backendControl';
import { expectCalls } from './harness/expectCalls';
import { openRoute } from './harness/openRoute';
import { signInToLusenta } from './harness/signInToLusenta';
import { walk } from './harness/walk';

const EVENT = 'GestioneEventoPreventivo';
const EMAIL = 'SendCustomEmailNotification';
const AGENCY = 'GetAgenziaByCodiceCRM';

const VOUCHERS = 'Desidero utilizzare il mio Voucher per ridurre il premio di rinnovo.';
const SEND = 'Invia email di riepilogo';

/**
 * Turns the vouchers on, opens the list of amounts and picks one. The amount must be written as
 * the list shows it, with a decimal comma: '240,00' presses '240,00 €'. The vouchers must be off
 * beforehand, as the same press also turns them off.
 */
const spend = async (app: AppPage, amount: string) => {
  await app.press(VOUCHERS);
  await app.press('Importo da utilizzare');
  await app.press(`${amount} €`);
};

/** A double tap must pay only once. */
const sendTwice = (app: AppPage) => app.page.getByRole('button', { name: SEND }).dblclick();

/** Fails unless the e-mails to the agency and the customer have these values. */
const expectEmails = async (backend: BackendControl, told: Record<string, string>) => {
  const emails = await backend.received(EMAIL);
  const texts = emails.map(({ params }) => params.ParametriMail as Record<string, string>);
  // Only the values named by the caller are compared, and both e-mails must have them. This is
  // also true of an empty list, so the check on the number of e-mails below is needed to notice
  // that none was sent.
  const isRight = texts.every((text) => Object.entries(told).every(([name, value]) => text[name] === value));
  if (texts.length !== 2 || !isRight) throw new Error(`The e-mails were ${JSON.stringify(texts)}`);
};

walk('a renewal of 245.10 euros is paid with vouchers for 240.00 euros', async ({ app, backend }) => {
  await app.open({ link: 'cvn://main/polizza/0' });
  await app.signIn('sandro.vitale@example.it');
  await app.see('Scopri rinnovo');
  await openRoute(app.page, 'PaymentRenewal', { insuranceKey: '1/120+100000151' });
  await app.see('Riva Assicurazioni S.n.c.');
  await spend(app, '240,00');
  // The price of 245,10 less the voucher of 240,00 leaves 5,10 to pay.
  await app.see('5,10 €');
  await app.see('60,00 €');

  await sendTwice(app);
  await app.see('Richiesta inviata correttamente');
  await expectEmails(backend, { Premio: '5,10', ImportoRistorno: '240,00' });
  const events = await backend.received(EVENT);
  const [coupon] = events.map(({ params }) => (params.Evento as Record<string, string>).ImportoCoupon);
  // Two clicks must lead to one renewal, and it must carry the whole voucher of 240,00, not the
  // 5,10 that remains to be paid.
  if (events.length !== 1 || coupon !== '240,00')
    throw new Error(`Renewed ${events.length} times, by ${coupon}`);

  await app.back();
  await app.waitUntilHidden('Pagamento con bonifico bancario');
  await app.see('Veicoli e viaggi');
});

walk('vouchers that failed to load are loaded again from the payment', async ({ app }) => {
  // The request is aborted in the browser for as long as the route exists, so automatic retries
  // fail too. It is set up before the app opens to catch the first load.
  await app.page.route(/GetRewardRistorni/, (call) => call.abort());
  await app.open({ link: 'cvn://main/polizza/0' });
  await app.signIn('sandro.vitale@example.it');
  await app.see('Scopri rinnovo');
  await openRoute(app.page, 'PaymentRenewal', { insuranceKey: '1/120+100000151' });
  await app.see('Non è stato possibile reperire i tuoi voucher');
  // Missing vouchers must not block the payment: the button has to be enabled while the error is
  // showing.
  await app.page.getByRole('button', { name: SEND, disabled: false }).waitFor();
  await app.page.unroute(/GetRewardRistorni/);
  await app.press('Riprova');
  await app.see(VOUCHERS);
});

walk('an instalment is paid to the agency of its policy', async ({ app, backend }) => {
  await app.open({ company: '3', link: 'cvn://main/polizza/4' });
  await signInToLusenta({ app, backend }, 'nora.ferrante@example.it');
  await app.see('Salute Piena');
  // The failures are set after the list has loaded and are meant for the payment page. They must
  // be used up before Riprova, which has to find the agency.
  await backend.injectFault(AGENCY, { status: 500, times: 3 });
  await app.page.getByRole('button', { name: 'Paga la Rata' }).first().click();
  await app.see('Qualcosa è andato storto');
  await app.press('Riprova');
  // A single pattern makes sure that the account holder, the IBAN and the amount stand together in
  // the same text.
  await app.see(/intestato a Rossetti Assicurazioni S.a.s. IBAN IT71F0542811101000000000324 .* 80,50 €/);

  await spend(app, '50,00');
  // The call itself succeeds but reports a failure in its body, which the app must not take for a
  // sent e-mail.
  await backend.injectFault(EMAIL, { body: { OperationResult: false } });
  await app.press(SEND);
  await app.see('Si è verificato un errore, si prega di riprovare più tardi');
  await app.press('Ho capito');
  // The voucher is still applied after the failure, 80,50 - 50,00 = 30,50, so the customer can
  // send again without choosing it anew.
  await app.see('30,50 €');
  await sendTwice(app);
  await app.see('Richiesta inviata correttamente');
  await app.press('Ho capito');
  await app.waitUntilHidden(SEND);
  await app.see(/intestato a Rossetti Assicurazioni S.a.s. .* 30,50 €/);
});

walk(
  "a renewal whose response was lost keeps its voucher, and another policy can't spend it",
  async ({ app, backend }) => {
    await app.open({ link: 'cvn://main/polizza/0' });
    await app.signIn('sandro.vitale@example.it');
    await app.see('Scopri rinnovo');
    await openRoute(app.page, 'PaymentRenewal', { insuranceKey: '1/120+100000151' });
    await spend(app, '240,00');
    // The backend receives this renewal, and it counts as the one call expected at the end, but
    // the app can't know whether it went through.
    await backend.injectFault(EVENT, { dropResponse: true });
    await app.press(SEND);
    await app.see(/^Ops!/);
    await app.waitUntilHidden(/^Riprova$/);

    // While the vouchers can't be read, it isn't sent again at the full price either.
    await app.page.route(/GetRewardRistorni/, (call) => call.abort());
    await app.press('Ho capito');
    // This press turns the vouchers off again, which brings back the full price of 245,10.
    await app.press(VOUCHERS);
    await app.see('245,10');
    await app.press(SEND);
    // The app refuses by itself, with a message that the renewal may still be in progress. A new
    // renewal here would raise the count at the end.
    await app.see(/potrebbe essere ancora in elaborazione$/);
    await app.page.unroute(/GetRewardRistorni/);
    await app.press('Ho capito');
    await app.press('Chiudi');

    await openRoute(app.page, 'RefundsInsurances');
    await app.press('Salute Piena');
    // Another policy spends 60,00, which leaves the 240,00 of the lost renewal alone.
    await spend(app, '60,00');
    await app.press(SEND);
    await app.see('Richiesta inviata correttamente');
    await app.press('Ho capito');

    await openRoute(app.page, 'PaymentRenewal', { insuranceKey: '1/120+100000151' });
    // No voucher is chosen this time: the app still applies the 240,00 from the lost renewal, so
    // 5,10 is left.
    await app.see('5,10 €');
    await app.press(SEND);
    await app.see('Richiesta inviata correttamente');
    // The only renewal is the one whose response was lost. The last press sent the summary without
    // renewing again.
    await expectCalls(backend, EVENT, 1);
  },
);

walk('a renewal that got no response is not sent again after a restart', async ({ app, backend }) => {
  // Runs twice. The second run opens the app anew and signs in again, so what the app knows about
  // the lost renewal has to outlast the restart.
  const openPayment = async () => {
    await app.open({ link: 'cvn://main/polizza/0' });
    await app.signIn('sandro.vitale@example.it');
    await app.see('Scopri rinnovo');
    await openRoute(app.page, 'PaymentRenewal', { insuranceKey: '1/120+100000151' });
  };
  await openPayment();
  await spend(app, '240,00');
  await backend.injectFault(EVENT, { dropResponse: true });
  await app.press(SEND);
  await app.see(/^Ops!/);

  await openPayment();
  await app.see('5,10 €');
  await app.press(SEND);
  await app.see('Richiesta inviata correttamente');
  await expectCalls(backend, EVENT, 1);
  // The first attempt stopped at the error before any e-mail. The two found here come from the
  // second, and they still state the voucher and the reduced price.
  await expectEmails(backend, { Premio: '5,10', ImportoRistorno: '240,00' });
});
