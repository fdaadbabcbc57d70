import type { Observer } from '../observer';
import { waitForIdle } from '../waitForIdle';

/** Playwright's reporters don't list attachments whose names start with an underscore. */
export const PREFIX = '_step ';

/** Takes a screenshot after each step. */
export const takeScreenshots: Observer = async ({ page }, testInfo) => {
  let count = 0;
  return {
    afterStep: async ({ name }) => {
      await waitForIdle(page);
      const path = testInfo.outputPath(`${(count += 1)}.png`);
      await page.screenshot({ path, animations: 'disabled' });
      await testInfo.attach(PREFIX + name, { path, contentType: 'image/png' });
    },
  };
};
