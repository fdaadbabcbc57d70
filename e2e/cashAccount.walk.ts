import { canConfirm } from './harness/changeForm';
import { expectCalls } from './harness/expectCalls';
import { openService } from './harness/openService';
import { signInToLusenta } from './harness/signInToLusenta';
import { walk } from './harness/walk';

const ORDERS = 'GestionePianoContopolizzaCash';

walk('money is taken out of a cash account once, though an answer is lost', async ({ app, backend }) => {
  await app.open({ link: 'cvn://main/polizza/2' });
  await app.signIn('renata.orsini@example.it');
  await openService(app, 'Conto Polizza', 'Prelievo');
  await app.see('8.120,40 €');
  await app.type('Importo', '100,5');
  await app.press('Conferma');
  await app.see('Solo numeri interi o con due decimali');
  await canConfirm(app, false);
  await app.type('Importo', '100,50');

  await backend.next(ORDERS, { dropAnswer: true });
  await app.press('Conferma');
  await app.press('Ho capito');
  await expectCalls(backend, ORDERS, 1);
  await app.press('Conferma');
  await app.see('Richiesta inviata correttamente');
  await app.back();
  await app.see('Gestisci la tua polizza');
  const [, { params }] = await backend.received(ORDERS);
  if (params.Importo !== '100.50') throw new Error(`${params.Importo} went out`);
});

walk(
  'the plan of a cash account is changed, and what a transfer needs is copied',
  async ({ app, backend }) => {
    await app.open({ company: '3', link: 'cvn://main/polizza/2' });
    await signInToLusenta({ app, backend }, 'oscar.fabbri@example.it');
    await openService(app, 'Conto Polizza', 'Gestione piano');
    await app.press('Frazionamento');
    await app.press('Mensile');
    await app.type('Inserisci un importo', '50');
    await backend.next(ORDERS, { dropAnswer: true });
    await app.press('Invia richiesta');
    await app.see('Richiesta inviata correttamente');
    await app.press('Ho capito');
    const dates = (await backend.received(ORDERS)).map(({ params }) => params.DataOperazione);
    if (dates.length !== 2 || dates[0] !== dates[1]) throw new Error(`The plan was changed at ${dates}`);

    await app.press('Versamento aggiuntivo');
    await app.press('Copia beneficiario');
    await app.press('Copia IBAN');
    await app.press('Copia causale');
    await app.press('Chiudi');
    await app.see('Gestisci la tua polizza');
  },
);
