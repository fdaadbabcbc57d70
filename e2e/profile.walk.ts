import { openRoute } from './harness/openRoute';
import { signInToLusenta } from './harness/signInToLusenta';
import { expectButtonsToOpen } from './harness/expectButtonsToOpen';
import { walk } from './harness/walk';

const PROFILE = 'cvn://main/tabs/profilo';
const CHANGE = 'Richiedi modifica dati anagrafici';

walk('each card of the profile opens its page, and "back" returns', async ({ app }) => {
  await app.open({ link: PROFILE });
  await app.signIn();
  await expectButtonsToOpen(app, [
    ['Dati di accesso', 'Cancella account'],
    [CHANGE, 'Invia richiesta'],
    ['Documentazione in formato elettronico', 'Presto il consenso'],
    ['Modifica I tuoi contatti', 'Salva'],
    ['Modifica Professione', 'Salva'],
  ]);
  await app.press('Esci');
  await app.see('Esci da Corvena');
  await app.press('Annulla');
  await app.waitUntilHidden('Esci da Corvena');
  await app.see(CHANGE);

  await openRoute(app.page, 'ProfileEditEmail');
  await app.see('+39 800 000 001');
  await app.press('Indietro');
  await app.see(CHANGE);
});

walk('a Lusenta company sees its sector in the profile, and signs out', async ({ app, backend }) => {
  await app.open({ company: '3', link: PROFILE });
  await signInToLusenta({ app, backend }, 'tipografia.neri@example.it');
  await app.see('Ragione sociale:');
  await expectButtonsToOpen(app, [['Modifica Attività', 'Salva']]);
  await app.press('Esci');
  await app.see('Esci da Lusenta');
  await app.press('Conferma');
  await app.see('Benvenuto');
});

walk('new personal data can be requested once, until the agency has processed them', async ({ app }) => {
  await app.open({ link: PROFILE });
  await app.signIn('davide.gallo@example.it');
  await app.press(CHANGE);
  await app.type('Inserisci', 'Vivo in Corso Italia 5, 20122 Milano');
  await app.press('Invia richiesta');
  await app.see('Richiesta inviata correttamente');
  await app.press('Ho capito');
  await app.page.getByRole('button', { name: CHANGE, disabled: true }).waitFor();
});
