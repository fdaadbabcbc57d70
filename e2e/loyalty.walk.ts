/*
 * Checks the gift that appears after the tour and the way from the points card to the loyalty
 * site. One walk closes the gift with its button and signs in a second time; the other closes it
 * with "back" and finds the site switched off by the remote configuration.
 */
import type { Page } from '@playwright/test';
import { signInToLusenta } from './harness/signInToLusenta';
import { walk } from './harness/walk';

const GIFT = /Hai ottenuto 5 punti/;

/** The carousel renders copies of this card that can't be pressed. */
const pressPoints = (page: Page) => page.getByRole('button', { name: /Punti catalogo/ }).click();

walk('the loyalty gift shows once after the tour, and the points open the loyalty site', async ({ app }) => {
  await app.open();
  await app.signIn('silvia.leone@example.it');
  await app.finishTour();
  await app.see(GIFT);
  await app.press('Chiudi');
  await pressPoints(app.page);
  await app.seeInIframe('loyalty-');

  await app.open();
  await app.signIn('silvia.leone@example.it');
  // Unlike the first start, this one has no gift to close: the home page must be usable straight
  // away.
  await app.see('Ritira il tuo premio');
  await app.press('Casa');
});

walk(
  '"back" closes the loyalty gift, and a disabled loyalty site shows a message',
  async ({ app, backend }) => {
    // Set before the app opens, so that the configuration is in place from the start.
    await backend.remoteConfig({ loyalty: 'disabled' });
    await app.open({ company: '3' });
    await signInToLusenta({ app, backend }, 'marta.galli@example.it');
    await app.finishTour();
    await app.see(GIFT);
    await app.back();
    await pressPoints(app.page);
    await app.see(/momentaneamente disabilitato/);
  },
);
