import { findChromium } from '../../scripts/chromium.mjs';

const executablePath = findChromium();

/** Without Chromium on the PATH, launches Chrome from its usual place, for example on a Mac. */
export const launchOptions = executablePath ? { executablePath } : { channel: 'chrome' };
