import type { Page } from '@playwright/test';
import { readUntil } from './readUntil';

/** In ms. The app waits for a second before it loads the notification topics. */
const QUIET_TIME = 1500;

/**
 * Call it before the sign-in. Returns a function that waits until all requests have ended: those that are
 * pending when the network drops open alerts of their own.
 */
export const watchRequests = (page: Page) => {
  let pending = 0;
  let changedAt = Date.now();
  const count = (change: number) => () => {
    pending += change;
    changedAt = Date.now();
  };
  page.on('request', count(1)).on('requestfinished', count(-1)).on('requestfailed', count(-1));

  const isQuiet = () => pending === 0 && Date.now() - changedAt > QUIET_TIME;
  return () => readUntil(async () => isQuiet(), Boolean);
};
