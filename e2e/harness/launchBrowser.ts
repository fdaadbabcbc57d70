import { chromium } from 'playwright-core';
import { findChromium } from '../../scripts/chromium.mjs';

/** Without Chromium on the PATH, launches Chrome from its usual place, for example on a Mac. */
export const launchBrowser = () => {
  const executablePath = findChromium();
  if (executablePath) return chromium.launch({ executablePath });
  return chromium.launch({ channel: 'chrome' }).catch((error) => {
    console.error('The walks need Chromium or Chrome. Install one of them, or set CHROMIUM to its path.');
    console.error(error.message);
    process.exit(1);
  });
};
