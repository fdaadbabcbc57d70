import { walk } from './harness/walk';

const LIST = 'GetSinistriEstesiByCliente';

walk('the claims of a category, or of a policy, are found among all', async ({ app }) => {
  await app.open({ link: 'cvn://main/archivio_sinistri' });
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
  await app.seeNoMore('Nessun sinistro presente');
});

walk('claims that could not be loaded are asked for again', async ({ app, backend }) => {
  await app.open({ link: 'cvn://main/archivio_sinistri' });
  await backend.next(LIST, { status: 500, times: 3 });
  await app.signIn('davide.gallo@example.it');
  await app.press('Riprova');
  await app.see('Non hai nessun sinistro');
  await app.press('Apri un sinistro');
});
