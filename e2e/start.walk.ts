import { walk } from './harness/walk';

/**
 * In bytes. If this is exceeded, import what the login screen doesn't need through `src/app/lazyParts.ts`
 * only.
 */
const LARGEST_FIRST_SCRIPT = 1_300_000;

walk("an outdated app links to the store, and a disabled app can't be entered", async ({ app, backend }) => {
  await backend.remoteConfig({ build_version: 101 });
  await app.open({ buildNumber: '100' });
  await app.see('Clicca qui per aggiornare');

  await backend.remoteConfig({ avvio_app: 'disabled' });
  await app.open({ buildNumber: '101' });
  await app.see('Chiudi');
  // The alert opens again with each render while the app starts. "Enter" closes the top one.
  await app.page.keyboard.press('Enter');
  await app.see('Chiudi');
});

walk('a link opens its screen directly, or after the sign-in', async ({ app }) => {
  await app.open({ link: 'cvn://main/archivio_polizze' });
  await app.signIn();
  await app.see('Archivio polizze');
  await app.openDeepLink('cvn://main/preventivatore');
  await app.see('Preventivatore');
});

walk('the login screen loads only the code that it needs', async ({ app }) => {
  await app.open();
  await app.see('Accedi');
  const size = await app.page.evaluate(() => {
    const scripts = [...document.querySelectorAll<HTMLScriptElement>('script[defer]')];
    return scripts
      .flatMap(({ src }) => performance.getEntriesByName(src) as PerformanceResourceTiming[])
      .reduce((sum, { decodedBodySize }) => sum + decodedBodySize, 0);
  });
  if (size > LARGEST_FIRST_SCRIPT) throw new Error(`Its code has ${size} bytes.`);
});
