/*
 * Two walks cover the ways to contact customer service: booking a call, reading emergency numbers
 * and opening the chat. Both freeze the page's clock before the app opens, because what is offered
 * depends on the time of day. Playwright's fixed time stops the date but lets timers run, so the
 * app still works normally.
 */
import { signInToLusenta } from './harness/signInToLusenta';
import { walk } from './harness/walk';

const INFO = 'Hai bisogno di info?';

walk('a call from customer service can be booked until 20:00', async ({ app }) => {
  // One minute before the limit, a booking must still go through.
  await app.page.clock.setFixedTime('2026-03-06T19:59:00');
  await app.open({ link: 'cvn://main/tabs/servizi' });
  await app.signIn();
  await app.press('Servizio clienti');
  await app.press(INFO);
  await app.press('Prenota la tua chiamata');
  await app.press('Scegli la tua preferenza -');
  await app.press('Primo pomeriggio (12:00 - 15:00)');
  await app.press('Polizze');
  await app.press('Area Riservata');
  await app.type('Inserisci il numero', '333 555 0177');
  await app.type('Descrivi brevemente la tua richiesta', 'Vorrei capire come si paga la rata di giugno');
  await app.press('Continua');
  await app.press('Conferma');
  await app.press('Ho capito');
  await app.see('Come vuoi contattarci?');
  await app.back();

  // The limit itself is already outside. The app stays open meanwhile, so it has to look at the
  // time again when the button is pressed.
  await app.page.clock.setFixedTime('2026-03-06T20:00:00');
  await app.press(INFO);
  await app.press('Hai avuto un sinistro?');
});

walk('emergency phone numbers show, and a chat that is disabled says so', async ({ app, backend }) => {
  await app.page.clock.setFixedTime('2026-03-06T10:00:00');
  await backend.remoteConfig({ chat_operatore: 'disabled' });
  await app.open({ company: '3', link: 'cvn://main/come_contattarci' });
  await signInToLusenta({ app, backend }, 'chiara.donati@example.it');
  await app.see('Chiamaci per incendio e bagnamento');
  await app.press('Chatta con noi');
  await app.see('Questa funzionalità sarà presto disponibile');
  await app.press('OK');
  await app.press('Chiamaci');
});
