import type { Browser, BrowserContext, Page } from 'playwright-core';
import { serve } from '../../dev/serve';
import { createAppPage, type DevicePreset, devicePresets } from './appPage';
import { createBackendControl } from './backendControl';
import { STEP_TIMEOUT } from './readUntil';

/** Shared by all runs. */
export interface TestEnvironment {
  browser: Browser;
  build: string;
  /** Delays every response of the backend. */
  isSlow?: boolean;
}

interface Setting {
  look?: DevicePreset;
  /**
   * An existing browser context for the page. Storage is separate for each backend, because its port differs.
   */
  window?: BrowserContext;
}

export const createBrowserContext = (browser: Browser) =>
  browser.newContext({ locale: 'it-IT', hasTouch: true });

/** The browser logs each failed request as an error, but walks cause some on purpose. */
const isRefusedCall = (text: string) => text.startsWith('Failed to load resource');

/** The app offers some tours at random, for low numbers. They would cover what a walk is about to press. */
const avoidRandomTours = () => {
  const { random } = Math;
  Math.random = () => 0.7 + random() * 0.3;
};

const listen = (page: Page) => {
  const consoleMessages: string[] = [];
  const errors: string[] = [];
  page.on('pageerror', (error) => errors.push(String(error.stack ?? error)));
  page.on('console', (message) => {
    if (isRefusedCall(message.text())) return;
    consoleMessages.push(message.text());
    if (message.type() === 'error') errors.push(message.text());
  });
  return { consoleMessages, errors };
};

/** Opens a page for the app, with its own backend. */
export const launchApp = async (
  { browser, build, isSlow }: TestEnvironment,
  { look = devicePresets.phone, window }: Setting = {},
) => {
  const server = await serve(build, { isSlow });
  const context = window ?? (await createBrowserContext(browser));
  // The previous walk in this context may have failed while it was offline.
  await context.setOffline(false);
  const page = await context.newPage();
  page.setDefaultTimeout(STEP_TIMEOUT);
  await page.addInitScript(avoidRandomTours);
  return {
    page,
    ...listen(page),
    app: createAppPage(page, server.url, look),
    backend: createBackendControl(server.url),
    close: async () => {
      await (window ? page : context).close();
      server.close();
    },
  };
};

export type LaunchedApp = Awaited<ReturnType<typeof launchApp>>;
