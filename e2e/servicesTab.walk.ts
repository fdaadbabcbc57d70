import { signInToLusenta } from './harness/signInToLusenta';
import { walk } from './harness/walk';

const link = 'cvn://main/tabs/servizi';
const LIST = 'GetAbilitazioneServiziApp';
const TOW_TRUCK = 'Richiedi carroattrezzi';

walk('a service opens its page, and a disabled one shows a message', async ({ app, backend }) => {
  await backend.remoteConfig({ btn_carroattrezzi: 'false' });
  await app.open({ link });
  await app.signIn('silvia.leone@example.it');
  await app.press(TOW_TRUCK);
  await app.see(`Il servizio ${TOW_TRUCK} non è abilitato.`);
  await app.back();
  await app.press('La tua agenzia');
  await app.see('Prendi appuntamento');
  await app.back();
  await app.see('Di cosa hai bisogno?');
});

walk('services that failed to load are loaded when their tab is opened again', async ({ app, backend }) => {
  await app.open({ link, company: '3' });
  await backend.injectFault(LIST, { status: 500, times: 3 });
  await signInToLusenta({ app, backend }, 'chiara.donati@example.it');
  await app.press('OK');
  await app.see('La tua agenzia');
  await app.waitUntilHidden(TOW_TRUCK);
  await app.press('Menu');
  await app.press('Servizi');
  await app.see(TOW_TRUCK);
  await app.see('Medvola Famiglia');
});

walk('a customer without policies can still contact customer service', async ({ app, backend }) => {
  await backend.injectFault(LIST, { delayMs: 2000 });
  await app.open({ link });
  await app.signIn('davide.gallo@example.it');
  await app.see('Contattaci');
  await app.see('Servizio clienti');
});
