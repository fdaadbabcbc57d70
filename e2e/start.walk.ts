import { walk } from './harness/walk';

walk('an outdated app sends to the store, a stopped one lets nobody in', async ({ app, backend }) => {
  await backend.remoteConfig({ build_version: 101 });
  await app.open({ buildNumber: '100' });
  await app.see('Clicca qui per aggiornare');

  await backend.remoteConfig({ avvio_app: 'disabled' });
  await app.open({ buildNumber: '101' });
  await app.press('Chiudi');
  await app.see('Chiudi');
});

walk('a link opens its screen at once, or after the sign-in', async ({ app }) => {
  await app.open({ link: 'cvn://main/archivio_polizze' });
  await app.signIn();
  await app.see('Archivio polizze');
  await app.follow('cvn://main/preventivatore');
  await app.see('Preventivatore');
});
