import { canConfirm, choose, chooseDay } from './harness/changeForm';
import { openNewestTicket } from './harness/openNewestTicket';
import { openService } from './harness/openService';
import { signInToLusenta } from './harness/signInToLusenta';
import { walk } from './harness/walk';

const NAME = 'Variazione premio ricorrente';

walk('a new premium is asked for, and found among the requests', async ({ app }) => {
  await app.open({ link: 'cvn://main/polizza/2' });
  await app.signIn('renata.orsini@example.it');
  await openService(app, 'Domani Sicuro', 'Altre richieste');
  await app.press(NAME);
  await app.type('Nuovo premio per frazionamento', '1234,50');
  await choose(app, 'Frazionamento', 'Trimestrale');
  await canConfirm(app, false);
  await chooseDay(app, 'Data effetto variazione -');
  await app.press('Conferma');
  await app.see('1.234,50 €');
  await app.press('Invia richiesta');
  await app.see('Richiesta inviata correttamente');
  await app.press('Ho capito');
  await openNewestTicket(app, NAME);
  await app.see('1.234,50 €');
});

walk('an employee of Lusenta suspends the premium, after a slip of the pen', async ({ app, backend }) => {
  await app.open({ company: '3', link: 'cvn://main/polizza/2' });
  await signInToLusenta({ app, backend }, 'oscar.fabbri@example.it');
  await openService(app, 'Domani Sicuro', 'Altre richieste');
  await app.press(NAME);
  await app.type('Nuovo premio per frazionamento', '12,3');
  await choose(app, 'Frazionamento', 'Mensile');
  await chooseDay(app, 'Data effetto variazione -');
  await canConfirm(app, false);
  await app.press('Sospendi pagamento');
  await app.press('Conferma');
  await app.see(`La tua richiesta di ${NAME}`);
  await app.see('0,00 €');
  await app.press('Invia richiesta');
  await app.see('Richiesta inviata correttamente');
});
