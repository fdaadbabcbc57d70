/*
 * Sends two cancellation requests for the same home policy, one during the year and one for its
 * expiry. The first goes through the checks that hold back the confirmation and compares the
 * message that the backend receives; the second needs only the choice of operation.
 */
import {
  expectConfirmEnabled,
  choose,
  chooseDay,
  expectMessage,
  IBAN,
  sendChange,
} from './harness/changeForm';
import { nextMonth } from './harness/nextMonth';
import { openService } from './harness/openService';
import { walk } from './harness/walk';

walk(
  'a home policy is cancelled during the year with a refund, then at its expiry',
  async ({ app, backend }) => {
    await app.open({ link: 'cvn://main/polizza/6' });
    await app.signIn('renata.orsini@example.it');
    await openService(app, 'Casa Protetta', 'Annulla Polizza');
    await choose(app, 'Operazione', "Annullamento in corso d'anno");
    await chooseDay(app, 'Data Effetto -');
    // An IBAN in lower case isn't accepted: the button stays disabled until it is typed in
    // capitals.
    await app.type('IBAN', IBAN.toLowerCase());
    await app.press('Conferma');
    await expectConfirmEnabled(app, false);
    await app.type('IBAN', IBAN);
    // Declaring a lien on the building makes the release document mandatory, so a form that was
    // otherwise filled in is held back until the file is attached.
    await app.press("Vincoli sull'immobile");
    await expectConfirmEnabled(app, false);
    await app.attach('svincolo.jpg', 'Allega documento di svincolo');
    await app.press('Conferma');
    await app.see('La tua richiesta di Annulla polizza');
    await sendChange(app);
    // The message has the day before the month, so 5 March starts with 05/03.
    const day = nextMonth.format('DD/MM/YYYY');
    await expectMessage(
      backend,
      ` Operazione: Annullamento in corso d'anno | DataEffetto: ${day} | Iban: ${IBAN} | VicoliSullImmobile: Si |`,
    );

    // Starts again from the policy. No date, IBAN or document is entered this time, and the
    // summary must still appear.
    await app.press('Annulla Polizza');
    await choose(app, 'Operazione', 'Non intendo rinnovare alla scadenza');
    await app.press('Conferma');
    await app.see('La tua richiesta di Annulla polizza');
    await sendChange(app);
  },
);
