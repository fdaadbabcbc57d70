/*
 * Plays two network failures against the app and a backend whose calls can be delayed, held or
 * dropped. The first walk goes offline around an attachment, later reopens the app just after a
 * request was sent, and compares the messages that the backend has at the end. The second holds
 * three calls during the login, lets them go while offline and visits the affected screens after
 * reconnecting. Each fault is set before the action that should meet it.
 */
import { expectCalls } from './harness/expectCalls';
import { openRequestForm } from './harness/openRequestForm';
import { openRoute } from './harness/openRoute';
import { walk } from './harness/walk';
import { watchRequests } from './harness/watchRequests';

const SENDING = 'InvioModuloRichiesta';

walk('a request is sent only once when the network drops and the app restarts', async ({ app, backend }) => {
  const network = app.page.context();
  const start = async () => {
    await app.open();
    await app.signIn('marco.ferri@example.it');
    await app.see('Ciao Marco');
  };

  // Watching starts before the app opens, so that requests made during the start are included.
  const waitForRequests = watchRequests(app.page);
  await start();
  await waitForRequests();
  await openRequestForm(app);
  await app.type('Inserisci la tua richiesta', 'Vorrei una copia della polizza');

  await backend.injectFault('UploadFile', { delayMs: 1000, drop: true });
  await app.attach('libretto.jpg');
  await network.setOffline(true);
  await app.page.getByRole('button', { name: 'Invia richiesta', disabled: false }).waitFor();
  await app.press('Elimina libretto.jpg');
  await app.see(/controlla di essere connesso a internet/);
  await network.setOffline(false);
  await app.press('OK');
  await app.press('Elimina libretto.jpg');
  await app.waitUntilHidden('libretto.jpg');
  await app.attach('libretto.jpg');

  await backend.injectFault(SENDING, { delayMs: 1500 });
  await app.press('Invia richiesta');
  await expectCalls(backend, SENDING, 1);
  await start();
  // As long as the delay injected above, which gives a second copy of the request time to turn up
  // before the messages are read.
  await app.page.waitForTimeout(1500);

  const sent = (await backend.messages()).map(({ text }) => text);
  // `join` puts a comma between messages, so a second copy fails the comparison, as does a missing
  // file name.
  if (sent.join() !== 'ALTRE_RICHIESTE: Vorrei una copia della polizza\nlibretto.jpg')
    throw new Error(`The agency was sent ${JSON.stringify(sent)}`);
});

walk(
  'a tunnel right after the login costs neither vouchers, agency nor buttons',
  async ({ app, backend }) => {
    const network = app.page.context();
    const pending = [
      'GetBottoniByPolizze',
      'GetClienteAnagraficaConChiaviAnagrafica',
      'GetAgenziaByCodiceCRM',
    ];
    for (const path of pending) await backend.injectFault(path, { hold: true, drop: true });
    await app.open({ link: 'cvn://main/polizza/0' });
    await app.signIn('sandro.vitale@example.it');
    await app.see('Veicoli e viaggi');
    // If this call failed in the tunnel, too, its alert would cover the other one.
    await expectCalls(backend, 'GetDatiDispositivoByCliente', 1);
    await network.setOffline(true);
    // Released only once the app is offline, so that a repeated call can't succeed before the
    // alert is seen.
    await backend.release();
    await app.see(/Non è stato possibile reperire/);
    await app.press('OK');

    await network.setOffline(false);
    await app.see('Scopri rinnovo');
    await openRoute(app.page, 'PaymentRenewal', { insuranceKey: '1/120+100000151' });
    await app.see('Desidero utilizzare il mio Voucher per ridurre il premio di rinnovo.');
    await openRoute(app.page, 'YourAgency');
    await app.see('Appuntamento telefonico');
  },
);
