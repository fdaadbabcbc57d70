/*
 * Tests the service map with real mouse movements and measured positions. The first walk drags the
 * map and compares how far a marker moved with how far the mouse did; the second opens a marker
 * and then recentres the map on the customer.
 */
import { pickSuggestion } from './harness/pickSuggestion';
import { readUntil } from './harness/readUntil';
import { waitForIdle } from './harness/waitForIdle';
import { walk } from './harness/walk';

const link = 'cvn://main/cerca_servizi';

walk('a map with five hundred car shops follows the finger', async ({ app }) => {
  const { page } = app;
  await app.open({ link });
  await app.signIn();
  await pickSuggestion(app, 'Cerca luogo', 'Rom', 'Roma, RM, Italia');
  const shop = page.getByTitle('Carrozzeria Roma 500');
  await shop.waitFor();
  await waitForIdle(page);

  const { x, y, width, height } = (await page.locator('.leaflet-container').boundingBox())!;
  const start = (await shop.boundingBox())!;
  await page.mouse.move(x + width / 2, y + height - 100);
  await page.mouse.down();
  // One hundred steps of one pixel, from 100 to 200 pixels above the lower edge of the map.
  for (let step = 1; step <= 100; step += 1) await page.mouse.move(x + width / 2, y + height - 100 - step);
  // Measured before the button is released, so that movement after the release doesn't count. A
  // marker that goes from y = 400 to y = 300 has moved by 100.
  const distance = await readUntil(
    async () => Math.round(start.y - (await shop.boundingBox())!.y),
    (moved) => moved === 100,
  );
  await page.mouse.up();
  if (distance !== 100) throw new Error(`It moved by ${distance}.`);
});

walk('a marker shows the distance to its place, and the map can return to the customer', async ({ app }) => {
  const { page } = app;
  await app.open({ link });
  await app.signIn();
  // `getByTitle` also matches parts of titles; the blank at the end keeps out a title such as
  // "Carrozzeria Milano 10".
  await page.getByTitle('Carrozzeria Milano 1 ').click();
  await app.see(/^Dista \d+,\d\d km dalla tua posizione$/);

  await app.press('la tua posizione');
  // The map was centred on the shop until now.
  await page.waitForFunction(() => {
    const [map, customer] = ['.leaflet-container', '[alt="la tua posizione"]'].map((part) => {
      const { x, y, width, height } = document.querySelector(part)!.getBoundingClientRect();
      return [x + width / 2, y + height / 2];
    });
    // Compares the two centres with a tolerance for rounding: one pixel off in both directions
    // gives about 1.4 and passes.
    return Math.hypot(map[0] - customer[0], map[1] - customer[1]) < 2;
  });
});
