/*
 * One walk follows a car claim from the accident form to the thanks, with a refusal in between. It
 * enters the form directly by its route, fills it, is refused once, adds the missing description
 * and sends again with a double click. The file and the earlier answers have to survive the
 * refusal, and the backend must have been called twice in the end.
 */
import dayjs from 'dayjs';
import { InsuranceTypes } from '@/core/kinds/insuranceTypes';
import { dayTitle } from '@/ui/pickers/calendar';
import { expectCalls } from './harness/expectCalls';
import { openRoute } from './harness/openRoute';
import { pick } from './harness/pick';
import { walk } from './harness/walk';

const SENDING = 'PostBozzaSinistroCVT';

walk(
  'a claim that is refused can be changed, and is sent once however often it is pressed',
  async ({ app, backend }) => {
    await app.open();
    await app.signIn('fabio.testa@example.it');
    await app.see('Guida Serena');
    // The route is opened only after the policy shows on the home page. Number and id name the
    // same policy: 120 and 100000201 appear in both, joined by a slash in one and a plus in the
    // other.
    await openRoute(app.page, 'OpenAccidentDetail', {
      type: InsuranceTypes.auto,
      insuranceNumber: '120/100000201',
      insuranceId: '1/120+100000201',
    });
    await app.press('Solo il mio veicolo');
    await app.press('Continua');
    await app.press('Kasko');
    await app.press('Continua');
    await pick(app, 'Cerca luogo', 'mazzini', 'Via Mazzini, Verona, VR, Italia');
    await app.press('Data evento -');
    await app.press(dayTitle(dayjs()));
    await app.type('Inserisci il tuo numero di telefono', '3355550120');
    await app.attach('palo.jpg');
    await app.press('Continua');
    await app.press('Sceglierò in un secondo momento');
    await app.press('Continua');

    await backend.next(SENDING, {
      body: {
        Esito: { CodiceEsito: 'KO', TabellaSegnalazioni: [{ DescrizioneAnomalia: 'Manca la dinamica' }] },
      },
    });
    await app.press('Invia richiesta');
    await app.see('Manca la dinamica');
    await app.press('Ho capito');
    await app.see('palo.jpg');
    await app.back();
    await app.press('Continua sinistro');

    await app.page.getByRole('button', { name: 'Modifica' }).first().click();
    await app.type('Descrivi la dinamica', 'Ho urtato un palo');
    await app.press('Continua');
    // The choice of a repair shop isn't made again, so it must have been kept through the edit.
    await app.press('Continua');
    await app.see('Ho urtato un palo');
    await app.page.getByRole('button', { name: 'Invia richiesta' }).dblclick();
    await app.see('Fabio');
    // The refused call and the corrected one make two; the double click may add only one.
    await expectCalls(backend, SENDING, 2);
    await app.back();
    await app.see('Ciao Fabio');
  },
);
