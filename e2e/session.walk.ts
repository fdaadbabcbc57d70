import type { AppPage } from './harness/appPage';
import { walk } from './harness/walk';

const RECORD = 'GetClienteByCodiceCliente';
const TOKENS = '/v1.0/token';

const returnToApp = ({ page }: AppPage) =>
  page.evaluate(() => document.dispatchEvent(new Event('visibilitychange')));

walk('an expired session is refreshed silently, or ends with a message', async ({ app, backend }) => {
  await app.open();
  await backend.injectFault(RECORD, { status: 401 });
  await app.signIn();
  await app.see('Ciao Anna');
  const grants = (await backend.received(TOKENS)).map(({ params }) => params.grant_type);
  if (grants.join() !== 'password,refresh_token') throw new Error(`Tokens were asked for by ${grants}`);

  await app.open();
  await backend.injectFault(RECORD, { status: 401 });
  // The sign-in succeeds, the refresh of the token fails.
  await backend.injectFault(TOKENS, { delayMs: 1 });
  await backend.injectFault(TOKENS, { status: 401 });
  await app.signIn('marco.ferri@example.it');
  await app.see('La sessione è scaduta, si prega di rieffettuare il login.');
  await app.press('OK');
  await app.signIn('marco.ferri@example.it');
  await app.see('Ciao Marco');
});

walk(
  'an expired session shows one message when the app resumes, then the login screen',
  async ({ app, backend }) => {
    await app.open({ company: '3' });
    await app.signIn('giulia.conti@example.it');
    await app.see('Il passcode è:');

    await backend.injectFault(TOKENS, { status: 400, times: 3 });
    await app.page.clock.setFixedTime(Date.now() + 2 * 3600_000);
    await returnToApp(app);
    await app.see('Sessione scaduta');
    await app.back();
    await app.waitUntilHidden('Il passcode è:');
    await app.signIn('giulia.conti@example.it');
    await app.see('Il passcode è:');
  },
);

walk(
  'a link does not open a session that has expired without a connection, but opens after the login',
  async ({ app, backend }) => {
    await app.open();
    await app.signIn();
    await app.see('Ciao Anna');

    await app.page.context().setOffline(true);
    await app.page.clock.setFixedTime(Date.now() + 2 * 3600_000);
    await backend.injectFault(TOKENS, { status: 400, times: 3 });
    await app.page.context().setOffline(false);
    await app.see('Sessione scaduta');
    await app.openDeepLink('cvn://main/tabs/profilo');
    await app.press('Ho capito');
    await app.signIn();
    await app.see('Dati di accesso');
  },
);

const openLink = (app: AppPage) => app.openDeepLink('cvn://main/archivio_polizze');

walk(
  'a link that brings back an expired session opens after the login, and only once',
  async ({ app, backend }) => {
    const expireDuring = async (...steps: ((app: AppPage) => Promise<unknown>)[]) => {
      await app.page.clock.setFixedTime(Date.now() + 2 * 3600_000);
      await backend.injectFault(TOKENS, { status: 400, delayMs: 300, times: 3 });
      for (const step of steps) await step(app);
      await app.see('Sessione scaduta');
      await app.press('Ho capito');
      await app.page.clock.setSystemTime(Date.now());
      await app.signIn();
    };
    await app.open();
    await app.signIn();
    await app.finishTour();

    // Phones report the link first.
    await expireDuring(openLink, returnToApp);
    await app.see('Archivio polizze');
    await expireDuring(returnToApp, openLink);
    await app.see('Archivio polizze');
    await expireDuring(returnToApp);
    await app.press('Menu');
  },
);
