import type { AppPage } from './harness/appPage';
import { openPolicy } from './harness/openPolicy';
import { walk } from './harness/walk';

const LINK = 'cvn://main/archivio_sinistri';

const openClaim = (app: AppPage, number: string) =>
  app.page.getByRole('button', { name: new RegExp(`Numero sinistro: ${number}\\b`) }).click();

walk('the list of claims can be filtered, and a claim shows its history', async ({ app, backend }) => {
  await app.open({ link: LINK });
  await app.signIn('fabio.testa@example.it');
  await app.see('Sinistri aperti');
  await app.press('Categoria');
  await app.press('Casa');
  await app.see('Nessun sinistro presente');
  await app.press('Categoria');
  await app.press('Tutte le categorie');
  await app.press('Polizza');
  await app.press('Impresa Tranquilla');
  await app.see('Nessun sinistro presente');
  await app.press('Polizza');
  await app.press('Tutte le polizze');
  await app.waitUntilHidden('Nessun sinistro presente');

  // Closing a claim that was opened above another one returns to the first.
  await backend.injectFault('GetDettaglioEstesoSinistro', { delayMs: 3000 });
  await openClaim(app, '2026/0002038');
  await app.openDeepLink(LINK);
  await openClaim(app, '2026/0002072');
  await app.see('Apertura sinistro');
  await app.back();
  await app.see('Apri un sinistro');
  await app.back();
  await app.see('2026/0002038');
  await app.see('Apertura sinistro');
});

walk("the claims of a policy show the expert's phone number", async ({ app }) => {
  await app.open({ link: 'cvn://main/polizza/6' });
  await app.signIn('fabio.testa@example.it');
  await openPolicy(app, 'Casa Protetta');
  await app.press('Gestisci la tua polizza');
  await app.press('Sinistri collegati');
  await app.see('Nessun sinistro presente');

  await app.press('Sinistro aperto');
  await app.see('Telefono perito');
  await app.see('Apertura sinistro');
  await app.back();
  await app.press('Sinistro chiuso');
  await app.see(/^Sinistro chiuso in data/);
});

walk(
  'an open claim whose history failed to load stays listed, and loads it again',
  async ({ app, backend }) => {
    await app.open({ link: LINK });
    await backend.injectFault('GetDettaglioEstesoSinistro', { status: 500, times: 3 });
    await app.signIn('fabio.testa@example.it');
    await app.see('2026/0002031');
    await backend.injectFault('GetDettaglioEstesoSinistro', { status: 500, times: 3 });
    await openClaim(app, '2026/0002031');
    await app.see('Non è stato possibile reperire tutte le informazioni');
    await app.press('OK');
    await app.back();
    await openClaim(app, '2026/0002031');
    await app.see('Apertura sinistro');
  },
);

walk('claims that failed to load can be loaded again', async ({ app, backend }) => {
  await app.open({ link: LINK });
  await backend.injectFault('GetSinistriEstesiByCliente', { status: 500, times: 3 });
  await app.signIn('davide.gallo@example.it');
  await app.press('Riprova');
  await app.see('Non hai nessun sinistro');
  await app.press('Apri un sinistro');
});
