import { OpenAccidentsPages } from '@/claims/open/models/pages';
import { InsuranceTypes } from '@/core/kinds/insuranceTypes';
import { openRoute } from './harness/openRoute';
import { pick } from './harness/pick';
import { walk } from './harness/walk';

walk('a car shop of the network is found on the map, or told by name', async ({ app }) => {
  const { page } = app;
  await app.open({ link: 'cvn://main/polizze' });
  await app.signIn('fabio.testa@example.it');
  await app.see('Guida Essenziale');
  await openRoute(page, 'OpenAccidentDetail', {
    type: InsuranceTypes.auto,
    insuranceNumber: '120/100000201',
    insuranceId: '1/120+100000201',
    pageToGo: OpenAccidentsPages.chooseCartoolType,
  });

  await app.press('Carrozzeria fiduciaria');
  await app.press('Continua');
  await pick(app, 'Cerca luogo', 'Ver', 'Verona, VR, Italia');
  // Others may lie over its marker.
  const shop = page.getByTitle('Carrozzeria Verona 3 ');
  await shop.waitFor();
  await app.press('Mostra solo convenzionate QRT');
  await shop.dispatchEvent('click');
  await app.press('Seleziona carrozzeria');
  await page.getByRole('button', { name: 'Conferma' }).dblclick();
  await app.see('Carrozzeria Verona 3');
  await app.see('Dati carrozzeria');

  await app.back();
  await app.press('La mia carrozzeria');
  await app.press('Continua');
  await app.type('Indirizzo', 'Via Mazzini 3, Verona');
  await app.type('Nome carrozzeria', 'Officina Riva');
  await app.press('Continua');
  await app.see('Officina Riva');
  await app.press('Continua');
  await app.see('Verifica i dati');
  await app.see('Officina Riva');
});
