import { openRoute } from './harness/openRoute';
import { walk } from './harness/walk';

walk('the bookings of a health policy show their status and documents', async ({ app }) => {
  await app.open();
  await app.signIn('vera.conte@example.it');
  await app.finishTour();
  await openRoute(app.page, 'Booking', { insuranceId: '1/120+100000311' });
  await app.press('Le mie richieste');
  await app.see('VISITA CARDIOLOGICA');
  await app.press('Documento di presa in carico');
  await app.back();

  await app.press('Seleziona categoria');
  await app.press('Visite fatte');
  await app.waitUntilHidden('VISITA CARDIOLOGICA');
  await app.see('Richiesta rifiutata');
  await app.press('Prospetto liquidazione');
  await app.back();
  await app.see('INTERVENTO AL MENISCO');
});
