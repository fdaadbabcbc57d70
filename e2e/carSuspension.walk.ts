import { canConfirm, choose, chooseDay, expectMessage } from './harness/changeForm';
import { nextMonth } from './harness/nextMonth';
import { openPolicy } from './harness/openPolicy';
import { openService } from './harness/openService';
import { signInToLusenta } from './harness/signInToLusenta';
import { walk } from './harness/walk';

const DAY = nextMonth.format('DD/MM/YYYY');

walk('the policy of a car is suspended', async ({ app, backend }) => {
  await app.open({ link: 'cvn://main/polizza/0' });
  await app.signIn('renata.orsini@example.it');
  await openService(app, 'Guida Serena', 'Sospensione');
  await canConfirm(app, false);
  await chooseDay(app);
  await app.press('Conferma');
  await app.see('La tua richiesta di Sospensione');
  await app.press('Invia richiesta');
  await app.see('Richiesta inviata correttamente');
  await expectMessage(backend, ` GiornoSospensione: ${DAY} |`);
});

walk('a suspended policy is in force again from an hour on', async ({ app, backend }) => {
  await app.open({ company: '3', link: 'cvn://main/polizza/0' });
  await signInToLusenta({ app, backend }, 'oscar.fabbri@example.it');
  await app.press('Guida Sospesa');
  await openPolicy(app, 'Ok');
  await choose(app, 'Gestisci la tua polizza', 'Riattivazione');
  await chooseDay(app);
  await canConfirm(app, false);
  await app.press("Seleziona un'ora -");
  await app.type('Ora', '09:05');
  await app.press('Conferma');
  await app.press("Seleziona un'ora 09:05");
  await app.type('Ora', '10:30');
  await app.press('Annulla');
  await app.press('Conferma');
  await app.see('La tua richiesta di Riattivazione');
  await app.press('Invia richiesta');
  await app.see('Richiesta inviata correttamente');
  await expectMessage(backend, ` GiornoRiattivazione: ${DAY} | OraRiattivazione: 09:05 |`);
});
