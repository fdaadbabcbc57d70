import type { Observer } from '../observer';
import { waitForIdle } from '../waitForIdle';

/** Takes a screenshot after each step. */
export const takeScreenshots: Observer = async ({ page }, testInfo) => {
  let count = 0;
  return {
    afterStep: async ({ name }) => {
      await waitForIdle(page);
      const path = testInfo.outputPath(`${(count += 1)}.png`);
      await page.screenshot({ path, animations: 'disabled' });
      await testInfo.attach(name, { path, contentType: 'image/png' });
    },
  };
};
