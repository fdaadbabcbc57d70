import {
  expectConfirmEnabled,
  choose,
  chooseDay,
  closePolicy,
  expectMessage,
  sendChange,
} from './harness/changeForm';
import { nextMonth } from './harness/nextMonth';
import { openService } from './harness/openService';
import { signInToLusenta } from './harness/signInToLusenta';
import { walk } from './harness/walk';

const DAY = nextMonth.format('DD/MM/YYYY');

walk('a car policy is suspended, and another is reactivated at a chosen time', async ({ app, backend }) => {
  await app.open({ company: '3', link: 'cvn://main/polizza/0' });
  await signInToLusenta({ app, backend }, 'oscar.fabbri@example.it');
  await openService(app, 'Guida Serena', 'Sospensione');
  await expectConfirmEnabled(app, false);
  await chooseDay(app);
  await app.press('Conferma');
  await app.see('La tua richiesta di Sospensione');
  await sendChange(app);
  await expectMessage(backend, ` GiornoSospensione: ${DAY} |`);

  await closePolicy(app);
  await app.press('Guida Sospesa');
  await app.press('Ok');
  await choose(app, 'Gestisci la tua polizza', 'Riattivazione');
  await chooseDay(app);
  await expectConfirmEnabled(app, false);
  await app.press("Seleziona un'ora -");
  await app.type('Ora', '09:05');
  await app.press('Conferma');
  await app.press("Seleziona un'ora 09:05");
  await app.type('Ora', '10:30');
  await app.press('Annulla');
  await app.press('Conferma');
  await app.see('La tua richiesta di Riattivazione');
  await sendChange(app);
  await expectMessage(backend, ` GiornoRiattivazione: ${DAY} | OraRiattivazione: 09:05 |`);
});
