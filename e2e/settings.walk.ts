import { signInToLusenta } from './harness/signInToLusenta';
import { walk } from './harness/walk';

const MENU = 'cvn://main/tabs/menu';
const WELLNESS = 'Gestione privacy wellness';

walk('each row of the settings opens its page, and "back" returns', async ({ app }) => {
  await app.open({ link: MENU });
  await app.signIn('vera.conte@example.it');
  await app.press('Impostazioni');
  await app.press('Gestione notifiche');
  await app.see('Alert Meteo');
  await app.back();
  await app.press(WELLNESS);
  await app.see(/^Come funziona/);
  await app.back();
  await app.press('Valuta App');
  await app.see(/valutazione dello store/);
});

walk(
  "the wellness settings open the phone's health app once permission was requested",
  async ({ app, backend }) => {
    await app.page.addInitScript(() => localStorage.setItem('didAskAuthorize', 'true'));
    // The app learns from the points that this customer has joined the programme.
    const points = app.page.waitForResponse(/datiMovimento/);
    await app.open({ company: '3', link: MENU });
    await signInToLusenta({ app, backend }, 'chiara.donati@example.it');
    await points;
    await app.press('Impostazioni');
    await app.press(WELLNESS);
    await app.see('Dati di salute');
    await app.press('Consenti');
    await app.see('Impostazioni');
  },
);
