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
