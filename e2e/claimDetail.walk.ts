import { walk } from './harness/walk';

walk('the claims of a policy tell their history, and how to reach the expert', async ({ app }) => {
  await app.open({ link: 'cvn://main/polizza/6' });
  await app.signIn('fabio.testa@example.it');
  await app.press('Casa Protetta');
  await app.finishTour();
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
  'a claim that is opened over another leads back to it, and the other has got its history',
  async ({ app, backend }) => {
    const openClosedClaim = (number: string) =>
      app.page.getByRole('button', { name: `Numero sinistro: ${number}` }).click();

    await app.open({ link: 'cvn://main/archivio_sinistri' });
    await app.signIn('fabio.testa@example.it');
    await backend.next('GetDettaglioEstesoSinistro', { delayMs: 3000 });
    await openClosedClaim('2026/0002038');
    await app.follow('cvn://main/archivio_sinistri');
    await openClosedClaim('2026/0002072');
    await app.see('Apertura sinistro');
    await app.back();
    await app.see('Apri un sinistro');
    await app.back();
    await app.see('2026/0002038');
    await app.see('Apertura sinistro');
  },
);
