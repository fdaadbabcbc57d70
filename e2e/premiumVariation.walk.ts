import { expectConfirmEnabled, choose, chooseDay, sendChange } from './harness/changeForm';
import { openNewestTicket } from './harness/openNewestTicket';
import { openService } from './harness/openService';
import { walk } from './harness/walk';

const NAME = 'Variazione premio ricorrente';
const PREMIUM = 'Nuovo premio per frazionamento';

walk("a premium's suspension becomes a new amount, which is listed in the requests", async ({ app }) => {
  await app.open({ link: 'cvn://main/polizza/2' });
  await app.signIn('renata.orsini@example.it');
  await openService(app, 'Domani Sicuro', 'Altre richieste');
  await app.press(NAME);
  await app.type(PREMIUM, '12,3');
  await app.page.keyboard.press('Tab');
  await app.see('Solo numeri interi o con due decimali');
  await choose(app, 'Frazionamento', 'Trimestrale');
  await expectConfirmEnabled(app, false);
  await chooseDay(app, 'Data effetto variazione -');
  await expectConfirmEnabled(app, false);
  await app.press('Sospendi pagamento');
  await app.press('Conferma');
  await app.see(`La tua richiesta di ${NAME}`);
  await app.see('0,00 €');

  await app.press('Modifica 0,00 €');
  await app.press('Sospendi pagamento');
  await app.type(PREMIUM, '1234,50');
  await app.press('Conferma');
  await app.see('1.234,50 €');
  await sendChange(app);
  await openNewestTicket(app, NAME);
  await app.see('1.234,50 €');
});
