import type { AppPage } from './harness/appPage';
import { openPolicy } from './harness/openPolicy';
import { walk } from './harness/walk';

/** Waits until scrolling has ended. */
const scrollTo = async ({ page }: AppPage, text: string) => {
  await page.getByText(text).last().scrollIntoViewIfNeeded();
  await page.waitForTimeout(300);
};

/** Fails unless the policy's card is at the same position afterwards. */
const keepPlace = async (app: AppPage, policy: string, leaveAndComeBack: () => Promise<void>) => {
  const card = app.page.getByText(policy).filter({ visible: true }).first();
  const before = await card.boundingBox();
  await leaveAndComeBack();
  await card.waitFor();
  await app.page.waitForTimeout(1000);
  const after = await card.boundingBox();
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
    await backend.injectFault('GetListaPolizze', { status: 500, times: 9 });
    await app.signIn();
    await app.see(/reperire le tue polizze$/);
    await app.see(/reperire le tue polizze non in vigore$/);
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
  at: number;
  policies: number;
  /** Position of the first policy. */
  top?: number;
  /** Placeholders of content that is still loading. */
  greyBlocks: number;
}

/** Samples the layout of Home repeatedly while it loads. */
const watchDrawing = async ({ page }: AppPage, time: number): Promise<Glimpse[]> => {
  await page.evaluate(() => {
    const glimpses: Glimpse[] = [];
    Object.assign(window, { glimpses });
    setInterval(() => {
      const policies = document.querySelectorAll('[role=button][aria-label*="premio pagato"]');
      glimpses.push({
        at: performance.now(),
        policies: policies.length,
        top: policies[0]?.getBoundingClientRect().top,
        greyBlocks: document.querySelectorAll('img[src*=loader_blade]:not([role=button] img)').length,
      });
    }, 30);
  });
  await page.waitForTimeout(time);
  return page.evaluate(() => (window as unknown as { glimpses: Glimpse[] }).glimpses);
};

/**
 * In ms, on a slow network. An idle machine shows the first policies after 2 seconds, and everything after 3.
 */
const FIRST = 5000;
const ALL = 8000;

walk(
  'sixty policies render quickly, and nothing on Home jumps while the rest loads',
  async ({ app, backend }) => {
    await app.open();
    await app.see('Accedi');
    await backend.injectFault('.', { delayMs: 300, times: 200 });
    await app.signIn('renzo.barbieri@example.it');
    const glimpses = await watchDrawing(app, ALL);

    const first = glimpses.findIndex(({ policies }) => policies > 0);
    const after = glimpses.slice(first);
    const took = first < 0 ? Infinity : after[0].at - glimpses[0].at;
    if (took > FIRST) throw new Error(`The first policies took ${took} ms.`);

    const places = new Set(after.map(({ top }) => top));
    if (places.size > 2) throw new Error(`The first policy moved through ${[...places].join()}.`);
    if (after.some(({ greyBlocks }, index) => index > 0 && greyBlocks > after[index - 1].greyBlocks))
      throw new Error('Something that was drawn has become a grey block again.');
    if (after.at(-1)?.greyBlocks !== 0) throw new Error('Something is still on its way.');
  },
);
