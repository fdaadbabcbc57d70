/*
 * Two walks cover the first steps of a claim and stop before anything is sent. One checks that an
 * unfinished claim is found again through the link, the other that the choice of a car can be
 * taken back and that disabled kinds of claim are marked.
 */
import { walk } from './harness/walk';

const LINK = 'cvn://main/apri_sinistro';

walk(
  'broken glass leads to those who repair it, and back to a claim that outlives a link',
  async ({ app }) => {
    await app.open({ link: LINK });
    await app.signIn('fabio.testa@example.it');
    await app.press('bottone aiuto');
    await app.see('Presta soccorso a eventuali feriti');
    await app.press('Chiudi');

    await app.press('Guida Serena');
    await app.press('Solo il mio veicolo');
    await app.press('Continua');
    await app.press('Cristalli');
    await app.press('Continua');
    await app.press('bottone aiuto');
    await app.press('Ho capito');
    await app.see('Seleziona la tua preferenza per continuare');
    await app.back();
    await app.press('Kasko');
    await app.press('Continua');
    await app.see('Data evento');

    await app.follow(LINK);
    await app.press('Guida Serena');
    // The date field shows right after the policy is chosen, without asking again for vehicle and
    // cover, so the claim has been resumed.
    await app.see('Data evento');
  },
);

walk(
  'of two cars, the one in the accident is chosen; no claim opens where it is switched off',
  async ({ app, backend }) => {
    // The switches are strings, not booleans, and are set before the app opens.
    await backend.remoteConfig({
      btn_apertura_sinistro_casa: 'false',
      btn_apertura_sinistro_famiglia: 'false',
    });
    await app.open({ link: LINK });
    await app.signIn('fabio.testa@example.it');
    await app.see('- Apertura sinistro casa');
    await app.press('Guida Serena Famiglia');
    await app.press('GH789EF');
    await app.press('Continua');
    await app.press('Indietro');
    await app.see('Scegli la targa');
  },
);
