/*
 * Covers the notification list: what a press on an entry opens, how the list reloads, and what it
 * shows when loading fails or finds nothing. Push notifications are simulated by an event on the
 * window, and `pull` imitates the finger with the mouse. Faults on the list call decide which of
 * its states the app has to show.
 */
import type { Page } from '@playwright/test';
import { signInToLusenta } from './harness/signInToLusenta';
import { waitForIdle } from './harness/waitForIdle';
import { walk } from './harness/walk';

const LIST = 'GetNotifiche';
const NOTHING = 'Non ci sono notifiche per te';

/** Pulls the list down to refresh it. */
const pull = async (page: Page) => {
  await page.getByText(/^Aggiornate al/).hover();
  await page.mouse.down();
  // Several steps give the app a series of move events, as a finger would, instead of one jump.
  await page.mouse.move(100, 500, { steps: 5 });
  await page.mouse.up();
};

/**
 * Returns before the banner is clicked, because `evaluate` doesn't wait for the timer. Callers
 * have to wait for the result of the press themselves.
 */
const pushAndPress = async (page: Page, title: string) => {
  await page.evaluate(
    (shown) =>
      window.dispatchEvent(new CustomEvent('push', { detail: { title: shown.title, payload: shown } })),
    { title, body: 'Leggi di più nelle notifiche' },
  );
  // Presses from within the page: on a busy machine, the banner would be gone before a click arrives.
  await page
    .getByRole('button', { name: title, disabled: false })
    .evaluate((banner: HTMLElement) => void setTimeout(() => banner.click(), 100));
};

walk('notifications open the policies that they are about', async ({ app }) => {
  await app.open({ link: 'cvn://main/tabs/notifiche' });
  await app.signIn('silvia.leone@example.it');
  await app.see(/^Aggiornate al/);
  await app.press('Dichiarazione fiscale');
  await app.see('Polizze');
  await app.press('Domani Sicuro');
  await app.see('12345678');
  await app.finishTour();
  await app.back();
  // The entry led to the list of policies and from there to one policy, so it takes two steps
  // back; "Nuovo documento" below opens its policy directly and takes one.
  await app.back();

  await app.press('Nuovo documento');
  await app.see('12345678');
  await app.back();
  await app.see(/^Aggiornate al/);
});

walk(
  'notifications reload on pull-to-refresh and when a push notification is pressed',
  async ({ app, backend }) => {
    await app.open({ company: '3', link: 'cvn://main/tabs/menu' });
    await signInToLusenta({ app, backend }, 'marta.galli@example.it');
    await app.see('Menu');
    await pushAndPress(app.page, 'Offerta per te');
    await app.see('Rata in scadenza');
    // The press has also reloaded the list.
    await waitForIdle(app.page);

    // Injected once the page is idle, or the reload caused by the press could use up the failures
    // meant for the pull.
    await backend.injectFault(LIST, { status: 500, times: 3 });
    await pull(app.page);
    const wheel = app.page.getByRole('progressbar');
    await wheel.waitFor();
    // Only after the wheel has come and gone does the entry below prove that a failed refresh
    // keeps the old list.
    await wheel.waitFor({ state: 'hidden' });
    await app.see('Rata in scadenza');

    await backend.injectFault(LIST, { body: [] });
    await pushAndPress(app.page, 'Nuova offerta');
    await app.see(NOTHING);
  },
);

walk(
  'notifications that failed to load can be loaded again, and an empty list says so',
  async ({ app, backend }) => {
    await app.open({ link: 'cvn://main/tabs/notifiche' });
    await backend.injectFault(LIST, { status: 500, times: 6 });
    await app.signIn('davide.gallo@example.it');
    await app.press('Riprova');
    await app.see(NOTHING);
  },
);
