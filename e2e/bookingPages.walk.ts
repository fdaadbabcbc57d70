import { dayTitle, monthTitle } from '@/ui/pickers/calendar';
import type { AppPage } from './harness/appPage';
import { nextMonth } from './harness/nextMonth';
import { pick } from './harness/pick';
import { signInToLusenta } from './harness/signInToLusenta';
import { walk } from './harness/walk';

const LINK = 'cvn://main/apri_prenotazione_prestazione';

const goOn = (app: AppPage) => app.press('Continua');

const tellWho = async (app: AppPage) => {
  await app.press('Pietro Rossi');
  await app.type('Inserisci il tuo numero di telefono', '3355550131');
  await goOn(app);
};

const pickDay = async (app: AppPage, field: string) => {
  await app.press(`${field} -`);
  await app.press(monthTitle(nextMonth));
  await app.press(dayTitle(nextMonth.date(10)));
};

const attachAndSend = async (app: AppPage) => {
  await app.attach('richiesta.jpg', 'Aggiungi documento');
  await goOn(app);
  await app.see('Pietro Rossi');
  await app.press('Invia richiesta');
  await app.press('Ho capito');
  await app.see('Prenotazione o presa in carico');
};

walk('a visit is asked for near an address, on a day that suits', async ({ app }) => {
  await app.open({ link: LINK });
  await app.signIn('vera.conte@example.it');
  await app.press('Salute Piena');
  await app.press('Visite e esami');
  await app.press('Ho capito');
  await tellWho(app);
  await app.press('No');
  await goOn(app);
  await pick(app, 'Cerca prestazione', 'cardio', 'Visita cardiologica');
  await goOn(app);
  await app.press('Entro un mese');
  await goOn(app);
  await app.press('Troviamo noi la struttura più vicina a te');
  await goOn(app);
  await pick(app, 'Inserisci indirizzo', 'mazzini', 'Via Mazzini, Verona, VR, Italia');
  await goOn(app);
  await app.press('Aggiungi data');
  await pickDay(app, 'Data prestazione');
  await app.press('Fascia oraria -');
  await app.press('10:00 - 13:00');
  await app.press('Salva');
  await app.see('Mattino (10:00 - 13:00)');
  await attachAndSend(app);
});

walk('a visit turns out to be booked already, and is told anew', async ({ app, backend }) => {
  await app.open({ company: '3', link: LINK });
  await signInToLusenta({ app, backend }, 'aldo.riva@example.it');
  await app.press('Salute di Giorno');
  await app.press('Visite e esami');
  await tellWho(app);
  await app.press('No');
  await goOn(app);
  await app.type('Nome prestazione', 'Radiografia');
  await app.press('Indietro');
  await app.press('Si');
  await goOn(app);
  await app.see('Cerca prestazione');
  await app.type('Nome prestazione', 'Risonanza');
  await app.type('Nome e Cognome medico', 'Guido Martini');
  await goOn(app);
  await app.press('Oltre un anno');
  await goOn(app);
  await app.press('Scegli la struttura sanitaria prenotata');
  await app.page.getByTitle('Poliambulatorio Milano 1 ').dispatchEvent('click');
  await app.press('Seleziona struttura');
  await app.press('Conferma');
  await goOn(app);
  await pickDay(app, 'Data prestazione');
  await attachAndSend(app);
});
