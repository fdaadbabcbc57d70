import type { AppPage } from './harness/appPage';
import { signInToLusenta } from './harness/signInToLusenta';
import { walk } from './harness/walk';

const STORM = /^Temporali & grandine/;
const INSTALMENT = 'Ricordati di pagare la prossima rata.';

/** The cross has its own touch area: above and below it, the card opens. */
const pressBelowCross = async ({ page }: AppPage) => {
  const cross = page.getByRole('button', { name: 'Chiudi' });
  // Waits until the card can be pressed.
  await cross.click({ trial: true });
  const { x, y, width, height } = (await cross.boundingBox())!;
  await page.mouse.click(x + width / 2, y + height + 10);
};

walk('a closed notification on Home stays closed after a restart', async ({ app }) => {
  await app.open();
  await app.signIn('sandro.vitale@example.it');
  await app.finishTour();
  await app.see(STORM);
  await app.press('Chiudi');
  await app.waitUntilHidden(STORM);
  await pressBelowCross(app);
  await app.see(/^Aggiornate al/);

  await app.open();
  await app.signIn('sandro.vitale@example.it');
  await app.see(INSTALMENT);
  await app.waitUntilHidden(STORM);
});

walk(
  'the tour highlights one loyalty card, and arrow keys move through the updates',
  async ({ app, backend }) => {
    await app.open({ company: '3' });
    await signInToLusenta({ app, backend }, 'marta.galli@example.it');
    await app.press('Continua');
    await app.see('2/4');
    const bubbles = await app.page.getByText('2/4').count();
    if (bubbles !== 1) throw new Error(`${bubbles} bubbles lie over each other.`);
    await app.press('Continua');
    await app.see('3/4');
    await app.press('Continua');
    await app.press('Fine');

    await app.see(/Hai ottenuto 5 punti/);
    await app.press('Chiudi');
    await app.see(STORM);
    await app.page.getByRole('slider').first().press('ArrowRight');
    await app.press(INSTALMENT);
    await app.see(/^Aggiornate al/);
  },
);

walk('the tour has no loyalty step for a customer without a loyalty card', async ({ app }) => {
  await app.open();
  await app.signIn('dario.monti@example.it');
  await app.see('1/3');
  await app.finishTour();
});
