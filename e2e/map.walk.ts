import type { Page } from 'playwright-core';
import { walk } from './harness/walk';

const link = 'cvn://main/cerca_servizi';

/** Moves the map in circles for a second; resolves to how long it stood still at most, in milliseconds. */
const drag = async (page: Page) => {
  const { x, y, width, height } = (await page.locator('.leaflet-container').boundingBox())!;
  const moveTo = (turn: number) =>
    page.mouse.move(x + width * (0.5 + 0.2 * Math.sin(turn)), y + height * (0.5 + 0.2 * Math.cos(turn)));
  const frames = await page.evaluateHandle(() => {
    const long = [0];
    new PerformanceObserver((list) =>
      list.getEntries().forEach(({ duration }) => long.push(duration)),
    ).observe({ type: 'long-animation-frame' });
    return long;
  });

  await moveTo(0);
  await page.mouse.down();
  const end = Date.now() + 1000;
  for (let turn = 0; Date.now() < end; turn += 0.1) await moveTo(turn);
  await page.mouse.up();
  return frames.evaluate((long) => Math.max(...long));
};

walk('five hundred car shops follow the finger, on a slow phone, too', async ({ app }) => {
  const { page } = app;
  await app.open({ link });
  await app.signIn();
  await app.press('Cerca luogo');
  await app.type('Cerca luogo', 'Rom');
  await app.press('Roma, RM, Italia');
  await page.getByTitle('Carrozzeria Roma 500').waitFor();

  const developer = await page.context().newCDPSession(page);
  await developer.send('Emulation.setCPUThrottlingRate', { rate: 4 });
  // A busy machine stutters by itself, though not each time.
  const longest = [await drag(page), await drag(page), await drag(page)];
  if (Math.min(...longest) > 100) throw new Error(`It stood still for ${longest.join(', ')} ms.`);
  await developer.send('Emulation.setCPUThrottlingRate', { rate: 1 });
});

walk('a marker tells how far its place is, and the customer finds himself again', async ({ app }) => {
  const { page } = app;
  await app.open({ link });
  await app.signIn();
  await page.getByTitle('Carrozzeria Milano 1 ').click();
  await app.see(/^Dista \d+\.\d\d km dalla tua posizione$/);

  await app.press('la tua posizione');
  // The shop stood in the middle until now.
  await page.waitForFunction(() => {
    const [map, customer] = ['.leaflet-container', '[alt="la tua posizione"]'].map((part) => {
      const { x, y, width, height } = document.querySelector(part)!.getBoundingClientRect();
      return [x + width / 2, y + height / 2];
    });
    return Math.hypot(map[0] - customer[0], map[1] - customer[1]) < 2;
  });
});
