import { expectConfirmEnabled, choose, sendChange } from './harness/changeForm';
import { expectCalls } from './harness/expectCalls';
import { openService } from './harness/openService';
import { signInToLusenta } from './harness/signInToLusenta';
import { walk } from './harness/walk';

const ORDERS = 'GestionePianoContopolizzaCash';

walk(
  "a cash account's withdrawal is sent once, its plan changes, its transfers are explained",
  async ({ app, backend }) => {
    await app.open({ company: '3', link: 'cvn://main/polizza/2' });
    await signInToLusenta({ app, backend }, 'oscar.fabbri@example.it');
    await openService(app, 'Conto Polizza', 'Prelievo');
    await app.see('8.120,40 €');
    await app.type('Importo', '100,5');
    await app.press('Conferma');
    await app.see('Solo numeri interi o con due decimali');
    await expectConfirmEnabled(app, false);
    await app.type('Importo', '100,50');
    await backend.injectFault(ORDERS, { dropResponse: true });
    await app.press('Conferma');
    await app.see('La tua richiesta potrebbe essere già arrivata');
    await app.press('Ho capito');
    await expectCalls(backend, ORDERS, 1);
    await app.press('Conferma');
    await app.see('Richiesta inviata correttamente');
    await app.back();

    await app.press('Gestione piano');
    await choose(app, 'Frazionamento', 'Mensile');
    await app.type('Inserisci un importo', '50');
    await backend.injectFault(ORDERS, { dropResponse: true });
    await sendChange(app);
    const [, withdrawal, ...changes] = (await backend.received(ORDERS)).map(({ params }) => params);
    if (withdrawal.Importo !== '100.50') throw new Error(`${withdrawal.Importo} went out`);
    const dates = changes.map(({ DataOperazione }) => DataOperazione);
    if (dates.length !== 2 || dates[0] !== dates[1]) throw new Error(`The plan was changed at ${dates}`);

    await app.press('Versamento aggiuntivo');
    await app.press('Copia beneficiario');
    await app.press('Copia IBAN');
    await app.press('Copia causale');
    await app.press('Chiudi');
    await app.see('Gestisci la tua polizza');
  },
);
