/*
 * Checks what Home does around its list of policies: that it keeps its place when the customer
 * returns, that it recovers when policies fail to load, and that its layout stays put while
 * content arrives. Places are compared by the vertical position of a card, measured before and
 * after leaving. For the loading check, a timer inside the page records the layout from the
 * sign-in on, and the walk judges the recorded samples afterwards.
 */
import type { AppPage } from './harness/appPage';
import { openPolicy } from './harness/openPolicy';
import { readUntil } from './harness/readUntil';
import { waitForIdle } from './harness/waitForIdle';
import { walk } from './harness/walk';

/** Waits until scrolling has ended. */
const scrollTo = async ({ page }: AppPage, text: string) => {
  // Takes the last match, while `keepPlace` measures the first visible one.
  await page.getByText(text).last().scrollIntoViewIfNeeded();
  await page.waitForTimeout(300);
};

/** Fails unless the policy's card is at the same position afterwards. */
const keepPlace = async (app: AppPage, policy: string, leaveAndComeBack: () => Promise<void>) => {
  // A locator is looked up anew at each use, so `after` is measured on the card that is drawn
  // after the return, even if its element was replaced.
  const card = app.page.getByText(policy).filter({ visible: true }).first();
  const before = await card.boundingBox();
  await leaveAndComeBack();
  await card.waitFor();
  // `readUntil` is satisfied by the first matching position. Without this pause, a card that
  // starts in the right place and is pushed away a moment later would pass.
  await app.page.waitForTimeout(1000);
  const after = await readUntil(
    () => card.boundingBox(),
    (box) => box?.y === before?.y,
  );
  if (before?.y !== after?.y) throw new Error(`${policy} stood at ${before?.y}, and stands at ${after?.y}.`);
};

walk('Home keeps its scroll position when the customer returns', async ({ app }) => {
  await app.open();
  await app.signIn('renzo.barbieri@example.it');
  await app.finishTour();

  const savings = '134/1000001332';
  await app.press('Risparmio 8 polizze');
  await scrollTo(app, savings);
  await keepPlace(app, savings, async () => {
    await openPolicy(app, `Numero polizza: ${savings}`);
    await app.back();
  });
  // Returns through the menu this time, as Back and the menu are different ways to reach Home.
  await keepPlace(app, savings, async () => {
    await app.press('Menu');
    await app.press('Home');
  });

  const payment = 'Paga la Rata';
  await app.press('Casa 2 polizze');
  await scrollTo(app, payment);
  await keepPlace(app, payment, async () => {
    await app.press(payment);
    await app.see('Invia email di riepilogo');
    await app.back();
  });
});

walk(
  'policies that failed to load can be loaded again, and the rest of Home still shows',
  async ({ app, backend }) => {
    await app.open();
    await app.see('Accedi');
    // Waits for the sign-in button first, then sets the fault before signing in, so that it is in
    // place when the policies are requested.
    await backend.injectFault('GetListaPolizze', { status: 500, times: 9 });
    await app.signIn();
    // The `$` tells the two messages apart: without it, this pattern would match the one about
    // policies no longer in force as well.
    await app.see(/reperire le tue polizze$/);
    await app.see(/reperire le tue polizze non in vigore$/);
    // One "OK" for each of the two messages.
    await app.press('OK');
    await app.press('OK');
    await app.finishTour();
    await app.see('Ciao Anna');
    await app.press('Riprova');
    await app.see('Guida Connessa');
    await app.press('Famiglia 0 polizze');
    await app.see('Nessuna polizza Famiglia');
  },
);

interface Glimpse {
  policies: number;
  /** Position of the first policy. */
  top?: number;
  /** Placeholders of content that is still loading. */
  greyBlocks: number;
}

/** Samples the layout of Home repeatedly until it has loaded. */
const watchDrawing = async ({ page }: AppPage) => {
  await page.evaluate(() => {
    const glimpses: Glimpse[] = [];
    // Kept on `window` because the function's own variables can't be reached by the later
    // `evaluate` that reads the samples.
    Object.assign(window, { glimpses });
    // Never cleared: sampling goes on for as long as the page lives.
    setInterval(() => {
      // Policies are recognised by their accessible label. Grey blocks inside buttons aren't
      // counted below.
      const policies = document.querySelectorAll('[role=button][aria-label*="premio pagato"]');
      glimpses.push({
        policies: policies.length,
        top: policies[0]?.getBoundingClientRect().top,
        greyBlocks: document.querySelectorAll('img[src*=loader_blade]:not([role=button] img)').length,
      });
    }, 30);
  });
  const readGlimpses = () => page.evaluate(() => (window as unknown as { glimpses: Glimpse[] }).glimpses);
  await page.getByRole('button', { name: 'premio pagato' }).first().waitFor();
  await waitForIdle(page);
  // Looks at the latest sample only; earlier ones may have grey blocks.
  return readUntil(readGlimpses, (glimpses) => glimpses.at(-1)?.greyBlocks === 0);
};

walk(
  'nothing on Home jumps after the first of sixty policies has been rendered',
  async ({ app, backend }) => {
    await app.open();
    await app.see('Accedi');
    // Slows the responses down so that the stages of loading can be seen: at a sample every 30 ms,
    // about ten fit into a delay of 300 ms.
    await backend.injectFault('.', { delayMs: 300, times: 200 });
    await app.signIn('renzo.barbieri@example.it');
    const glimpses = await watchDrawing(app);
    // Samples from before the first policy are dropped, since movement is allowed until then.
    const after = glimpses.slice(glimpses.findIndex(({ policies }) => policies > 0));

    // Allows a single shift: tops of 420, 420, 380, 380 make two places and pass, a third value
    // fails. A policy that disappears adds `undefined` as a place.
    const places = new Set(after.map(({ top }) => top));
    if (places.size > 2) throw new Error(`The first policy moved through ${[...places].join()}.`);
    // Compares each sample with the one before: counts of 5, 3, 3, 0 pass, while 3, 4 fails. The
    // first sample has no predecessor and is skipped.
    if (after.some(({ greyBlocks }, index) => index > 0 && greyBlocks > after[index - 1].greyBlocks))
      throw new Error('Something that was drawn has become a grey block again.');
    if (after.at(-1)?.greyBlocks !== 0) throw new Error('Something never stops loading.');
  },
);
