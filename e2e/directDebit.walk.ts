/*
 * Takes one signed-in customer through two requests, both filled by `typeAccount` and sent by
 * `sendChange`. The first changes the account of an existing direct debit and compares the text
 * that reaches the backend. The second corrects its account from the summary, has one submission
 * refused, and is then looked up in the newest ticket.
 */
import type { AppPage } from './harness/appPage';
import { expectConfirmEnabled, expectMessage, IBAN, sendChange } from './harness/changeForm';
import { openNewestTicket } from './harness/openNewestTicket';
import { openService } from './harness/openService';
import { walk } from './harness/walk';

/** The exact names matter: the title of the notes contains both words. */
const typeAccount = async ({ page }: AppPage, iban: string) => {
  await page.getByRole('textbox', { name: 'IBAN', exact: true }).fill(iban);
  await page.getByRole('textbox', { name: 'Banca', exact: true }).fill('Banca del Borgo');
};

walk(
  "a direct debit's account is changed, and a new direct debit is listed in the requests",
  async ({ app, backend }) => {
    await app.open({ link: 'cvn://main/polizza/2' });
    await app.signIn('renata.orsini@example.it');
    await openService(app, 'Domani Sicuro', 'Altre richieste');
    await app.press('Modifica coordinate bancarie (per pagamenti SDD o RID già attivati)');
    await typeAccount(app, IBAN);
    // The holder is still missing, so the account and the bank alone must not enable the button.
    await expectConfirmEnabled(app, false);
    await app.type('Titolare o primo intestatario del conto corrente', 'Orsini Renata');
    await app.press('Conferma');
    await app.see('La tua richiesta di Modifica coordinate bancarie');
    await sendChange(app);
    // The comparison is for equality, so even the leading space and the closing bar count.
    await expectMessage(
      backend,
      ` Iban: ${IBAN} | Banca: Banca del Borgo | CognomeENomeTitolareContoCorrente: Orsini Renata |`,
    );

    await app.press('Adesione metodo pagamento tramite SDD o RID');
    await expectConfirmEnabled(app, true);
    await app.press(
      'Dichiaro di essere titolare o primo intestatario del conto corrente su cui attivare il rid',
    );
    // Ticking the declaration disables the button for as long as the account is empty.
    await expectConfirmEnabled(app, false);
    await typeAccount(app, 'IT60 X054 2811');
    await app.attach('carta.jpg', 'Allega documento identità del contraente');
    await app.press('Conferma');
    await app.see('carta.jpg');
    await app.press('Modifica IT60 X054 2811');
    await typeAccount(app, IBAN);
    await app.press('Conferma');
    // Only the next request is refused: the IBAN must survive that failure, and the submission in
    // `sendChange` then succeeds.
    await backend.injectFault('CreazioneTicketIORP', { body: { Success: false } });
    await app.press('Invia richiesta');
    await app.press('Ho capito');
    await app.see(IBAN);
    await sendChange(app);
    await openNewestTicket(app, 'Adesione metodo di pagamento');
    await app.see(IBAN);
  },
);
