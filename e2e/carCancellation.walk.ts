import { expectConfirmEnabled, choose, chooseDay, expectMessage } from './harness/changeForm';
import { expectCalls } from './harness/expectCalls';
import { expectFileSent } from './harness/expectFileSent';
import { nextMonth } from './harness/nextMonth';
import { openService } from './harness/openService';
import { walk } from './harness/walk';

const SENDING = 'InvioModuloRichiesta';
const DAY = nextMonth.format('DD/MM/YYYY');

walk(
  "a car policy's cancellation is changed, rejected by the backend, then sent",
  async ({ app, backend }) => {
    await app.open({ link: 'cvn://main/polizza/0' });
    await app.signIn('renata.orsini@example.it');
    await openService(app, 'Guida Serena', 'Annulla Polizza');
    await chooseDay(app);
    await choose(app, 'Motivazione', 'Furto');
    await expectConfirmEnabled(app, false);
    await app.attach('denuncia.jpg', 'Allega denuncia');
    await expectConfirmEnabled(app, true);
    await app.press('Conferma');
    await app.see('La tua richiesta di Annulla polizza');
    await app.see('denuncia.jpg');
    await app.press(`Modifica ${DAY}`);
    await app.type('Scrivi il tuo messaggio (Facoltativo)', 'Grazie,\nRenata');
    await app.press('Conferma');

    await backend.injectFault(SENDING, { body: { Success: false } });
    await app.press('Invia richiesta');
    await app.press('Ho capito');
    await app.see('denuncia.jpg');
    await app.press('Chiudi');
    await app.press('Continua modifica');

    // A deep link covers the summary, and closes again.
    await app.openDeepLink('cvn://main/apri_sinistro');
    await app.see('Casa Protetta');
    await app.back();
    await app.press('Invia richiesta');
    await app.see('Richiesta inviata correttamente');
    await expectFileSent(backend, SENDING);
    await expectMessage(
      backend,
      ` DataAnnullamento: ${DAY} | Motivazione: Furto | Messaggio: Grazie, Renata |`,
    );
    await app.back();
    await app.see('Gestisci la tua polizza');
    await expectCalls(backend, SENDING, 2);

    await app.press('Annulla Polizza');
    await app.see('Motivazione');
    await app.back();
    await app.press('Elimina');
    await app.see('Gestisci la tua polizza');
  },
);
