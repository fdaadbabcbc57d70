import { openService } from './harness/openService';
import { signInToLusenta } from './harness/signInToLusenta';
import { walk } from './harness/walk';

const CHOICE = 'Seleziona una richiesta';

walk('while a free request waits, savings can be changed by the forms', async ({ app }) => {
  await app.open({ link: 'cvn://main/polizza/2' });
  await app.signIn('renata.orsini@example.it');
  await openService(app, 'Domani Sicuro', 'Altre richieste');
  await app.see(CHOICE);
  await app.press('Altro');
  await app.type('Inserisci la tua richiesta', 'Vorrei una copia della polizza');
  await app.press('Invia richiesta');
  await app.see('Richiesta inviata correttamente');
  await app.press('Ho capito');
  await app.see(CHOICE);
  await app.page.getByRole('button', { name: 'Altro', disabled: true }).waitFor();
  await app.press('Modifica beneficiario');
  await app.seeNoMore(CHOICE);
});

walk('savings that were paid in once have no premium to change', async ({ app, backend }) => {
  await app.open({ company: '3', link: 'cvn://main/polizza/2' });
  await signInToLusenta({ app, backend }, 'oscar.fabbri@example.it');
  await openService(app, 'Domani Unico', 'Altre richieste');
  await app.see('Modifica beneficiario');
  await app.seeNoMore('Variazione premio ricorrente');
});
