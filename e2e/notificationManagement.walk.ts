/*
 * Switches notification topics off and checks what the switches show afterwards. Both walks go
 * from the menu to the topics through `openTopics` and read the switches with `seeSwitch`; one
 * restarts the app to see what was saved, the other has the backend refuse the change.
 */
import type { AppPage } from './harness/appPage';
import { expectCalls } from './harness/expectCalls';
import { signInToLusenta } from './harness/signInToLusenta';
import { walk } from './harness/walk';

const link = 'cvn://main/tabs/menu';
const SAVE = 'AbilitazioneArgomentiNotifica';

/**
 * Waits for a switch in exactly this state, so a switch in the other position ends in a timeout.
 */
const seeSwitch = (app: AppPage, name: string, checked: boolean) =>
  app.page.getByRole('switch', { name: `Modifica ${name}`, checked }).waitFor();

const openTopics = async (app: AppPage) => {
  await app.press('Impostazioni');
  await app.press('Gestione notifiche');
  await app.see('Puoi cambiare le preferenze di alcune notifiche.');
};

walk('a notification topic that was turned off is still off after a restart', async ({ app, backend }) => {
  await app.open({ link });
  await app.signIn();
  await openTopics(app);
  await seeSwitch(app, 'Alert Meteo', true);
  await app.press('Modifica Alert Meteo');
  await app.press('Modifica Comunicazioni e promozioni');
  await seeSwitch(app, 'Alert Meteo', false);
  // The second change is sent after the response to the first.
  await expectCalls(backend, SAVE, 2);

  await app.open({ link });
  await app.signIn();
  await openTopics(app);
  // This topic wasn't touched, which shows that the restart doesn't simply turn everything off.
  await seeSwitch(app, 'Corvena 5093 Per Te', true);
  await seeSwitch(app, 'Comunicazioni e promozioni', false);
  await seeSwitch(app, 'Alert Meteo', false);
});

walk('a notification switch turns back when the backend rejects the change', async ({ app, backend }) => {
  await app.open({ company: '3', link });
  await signInToLusenta({ app, backend }, 'matteo.rizzi@example.it');
  await openTopics(app);
  await seeSwitch(app, 'Alert Meteo', true);
  await backend.injectFault(SAVE, { body: { Success: false } });
  await app.press('Modifica Alert Meteo');
  await seeSwitch(app, 'Alert Meteo', true);
  // The switch is on both before and after the change, so only this count proves that the press
  // was sent.
  await expectCalls(backend, SAVE, 1);
});
