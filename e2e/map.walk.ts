import type { Page } from 'playwright-core';
import { pickSuggestion } from './harness/pickSuggestion';
import { waitForIdle } from './harness/waitForIdle';
import { walk } from './harness/walk';

const link = 'cvn://main/cerca_servizi';

/** CPU time of the page in ms, which doesn't depend on the machine's other processes. */
const watchWork = async (page: Page) => {
  const developer = await page.context().newCDPSession(page);
  await developer.send('Performance.enable', { timeDomain: 'threadTicks' });
  return async () => {
    const { metrics } = await developer.send('Performance.getMetrics');
    return 1000 * metrics.find(({ name }) => name === 'TaskDuration')!.value;
  };
};

walk('a map with five hundred car shops scrolls smoothly on a slow phone', async ({ app }) => {
  const { page } = app;
  await app.open({ link });
  await app.signIn();
  await pickSuggestion(app, 'Cerca luogo', 'Rom', 'Roma, RM, Italia');
  const shop = page.getByTitle('Carrozzeria Roma 500');
  await shop.waitFor();
  await waitForIdle(page);

  const readWork = await watchWork(page);
  const { x, y, width, height } = (await page.locator('.leaflet-container').boundingBox())!;
  const start = (await shop.boundingBox())!;
  await page.mouse.move(x + width / 2, y + height - 100);
  await page.mouse.down();
  const before = await readWork();
  for (let step = 1; step <= 100; step += 1) await page.mouse.move(x + width / 2, y + height - 100 - step);
  const work = (await readWork()) - before;
  const end = (await shop.boundingBox())!;
  await page.mouse.up();

  if (Math.round(start.y - end.y) !== 100) throw new Error(`It went from ${start.y} to ${end.y}.`);
  // A slow phone needs four times as long, and a step must take less than 100 ms there.
  if (work / 100 > 25) throw new Error(`Each step took ${work / 100} ms.`);
});

walk('a marker shows the distance to its place, and the map can return to the customer', async ({ app }) => {
  const { page } = app;
  await app.open({ link });
  await app.signIn();
  await page.getByTitle('Carrozzeria Milano 1 ').click();
  await app.see(/^Dista \d+,\d\d km dalla tua posizione$/);

  await app.press('la tua posizione');
  // The map was centred on the shop until now.
  await page.waitForFunction(() => {
    const [map, customer] = ['.leaflet-container', '[alt="la tua posizione"]'].map((part) => {
      const { x, y, width, height } = document.querySelector(part)!.getBoundingClientRect();
      return [x + width / 2, y + height / 2];
    });
    return Math.hypot(map[0] - customer[0], map[1] - customer[1]) < 2;
  });
});
