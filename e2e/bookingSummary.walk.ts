import { dayTitle, monthTitle } from '@/ui/pickers/calendar';
import { nextMonth } from './harness/nextMonth';
import { openRoute } from './harness/openRoute';
import { signInToLusenta } from './harness/signInToLusenta';
import { walk } from './harness/walk';

const REASON = 'La clinica non ha confermato la data';

walk('a stay in hospital that is refused is changed from its summary, and sent', async ({ app, backend }) => {
  const { page } = app;
  await app.open({ company: '3' });
  await signInToLusenta({ app, backend }, 'aldo.riva@example.it');
  await app.finishTour();
  await openRoute(page, 'Booking', { insuranceId: '3/310+300000311' });
  await app.press('Ricovero');
  await app.press('Elisa Rossi');
  await app.type('Inserisci il tuo numero di telefono', '3355550131');
  await app.press('Continua');
  await app.press('Ho capito');
  await app.type('Nome ricovero', 'Intervento alla spalla');
  await app.type('Nome e Cognome medico', 'Guido Martini');
  await app.press('Continua');
  await app.press('Entro un mese');
  await app.press('Continua');
  await app.press('Scegli la struttura sanitaria prenotata');
  await page.getByTitle('Poliambulatorio Milano 1 ').dispatchEvent('click');
  await app.press('Seleziona struttura');
  await app.press('Conferma');
  await app.press('Continua');
  await app.press('Data ricovero -');
  await app.press(monthTitle(nextMonth));
  await app.press(dayTitle(nextMonth.date(10)));
  await app.attach('richiesta.jpg', 'Aggiungi documento');
  await app.press('Continua');

  await backend.next('ValidazioneDiretta', {
    body: { Result: { Esito: 'Ko', DescrizioneErrore: REASON } },
  });
  await app.press('Invia richiesta');
  await app.see(REASON);
  await app.press('Ho capito');
  await app.press('Insorgenza della patologia');
  await app.press('Entro un anno');
  await app.press('Continua');
  await app.press('Continua');
  await app.press('Continua');
  await app.see('Entro un anno');
  await app.see('richiesta.jpg');
  await app.press('Invia richiesta');
  await app.see('Richiesta inviata correttamente');
  await app.back();

  await app.press('Le mie richieste');
  await app.see('Intervento alla spalla');
});
