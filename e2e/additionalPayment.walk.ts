/*
 * Walks through an additional payment into a savings policy, from the form to the message that the
 * agency receives. The form has to be complete before it can be confirmed, and the questionnaire
 * has to suit the amount. The walk therefore fills in the form for a small amount, raises it, and
 * replaces the questionnaire before sending.
 */
import { expectConfirmEnabled, choose, expectMessage, sendChange } from './harness/changeForm';
import { openService } from './harness/openService';
import { signInToLusenta } from './harness/signInToLusenta';
import { walk } from './harness/walk';

const QUESTIONNAIRE = 'Carica questionario IBIPS';
const IDENTITY = 'Allega documento identità del contraente';

walk(
  'an additional payment into savings needs the questionnaire for its amount',
  async ({ app, backend }) => {
    await app.open({ company: '3', link: 'cvn://main/polizza/2' });
    await signInToLusenta({ app, backend }, 'oscar.fabbri@example.it');
    // The document list fails with a regular answer whose `Success` is false. The customer
    // dismisses the message and can still use the form.
    await backend.injectFault('GetAlberoDocumentiIORP', { body: { Success: false } });
    await openService(app, 'Domani Sicuro', 'Versamento aggiuntivo');
    await app.press('Ho capito');
    await app.see(/BENEFICIARIO - Lusenta/);
    await app.type('Importo versamento', '1500,50');
    await choose(app, 'Origine dei fondi', 'Lascito / eredità / donazione');
    await choose(app, 'Attività lavorativa', 'Libero professionista');
    await app.attach('questionario.jpg', QUESTIONNAIRE);
    await app.attach('carta.jpg', IDENTITY);
    // Both files are attached, but the detail of the occupation is missing, so the button must
    // still be disabled. Choosing it is the only step between the two checks.
    await expectConfirmEnabled(app, false);
    await choose(app, 'Dettaglio attività lavorativa', 'Edilizia ed opere pubbliche');
    await expectConfirmEnabled(app, true);

    // Going from 1500,50 to 15000 calls for another questionnaire, so the attached one disappears
    // and the button is disabled again. The identity document isn't attached a second time.
    await app.type('Importo versamento', '15000');
    await app.waitUntilHidden('questionario.jpg');
    await expectConfirmEnabled(app, false);
    await app.press('Scarica questionario IBIPS');
    // The image's alternative text tells that the download is the questionnaire for the higher
    // amount.
    await app.page.getByAltText(/versamenti da 15/).waitFor();
    await app.back();
    await app.attach('questionario lungo.jpg', QUESTIONNAIRE);
    await app.press('Conferma');
    await app.see('La tua richiesta di Versamento aggiuntivo');
    await sendChange(app);
    // The message has the last amount only, written with separators and decimals: 15000 becomes
    // 15.000,00 €.
    await expectMessage(
      backend,
      ' ImportoVersamento: 15.000,00 € | OrigineFondi: Lascito / eredità / donazione |' +
        ' AttivitàLavorativa: Libero professionista | DettaglioAttivitàLavorativa: Edilizia ed opere pubbliche |',
    );
  },
);
