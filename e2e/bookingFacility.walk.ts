import { openRoute } from './harness/openRoute';
import { pick } from './harness/pick';
import { walk } from './harness/walk';

walk('a facility is chosen on the map, or an address instead', async ({ app }) => {
  const { page } = app;
  await app.open();
  await app.signIn('vera.conte@example.it');
  await app.finishTour();
  await openRoute(page, 'Booking', { insuranceId: '1/120+100000312' });
  await app.press('Visite e esami');
  await app.press('Elisa Rossi');
  await app.type('Inserisci il tuo numero di telefono', '3355550131');
  await app.press('Continua');
  await app.press('No');
  await app.press('Continua');
  await pick(app, 'Cerca prestazione', 'cardio', 'Visita cardiologica');
  await app.press('Continua');
  await app.press('Entro un mese');
  await app.press('Continua');

  await app.press('Cerca struttura sanitaria');
  await app.press('Continua');
  await page.getByTitle('Poliambulatorio Milano 1 ').dispatchEvent('click');
  await app.press('Seleziona struttura');
  await app.see('Conferma');
  await app.back();
  await app.press('Seleziona struttura');
  await page.getByRole('button', { name: 'Conferma' }).dblclick();
  await app.see('Poliambulatorio Milano 1');

  await page.getByRole('button', { name: /^Modifica/ }).click();
  await pick(app, 'Cerca struttura sanitaria', 'Ver', 'Verona, VR, Italia', 'Milano, MI, Italia');
  await page.getByTitle('Poliambulatorio Verona 1 ').dispatchEvent('click');
  await app.press('Seleziona struttura');
  await app.press('Conferma');
  await app.see('Poliambulatorio Verona 1');

  await app.press('Indietro');
  await app.press('Troviamo noi la struttura più vicina a te');
  await app.press('Continua');
  await pick(app, 'Inserisci indirizzo', 'mazzini', 'Via Mazzini, Verona, VR, Italia');
  await app.press('Continua');
  await app.see('Aggiungi data');
});
