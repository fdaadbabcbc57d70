import type { Browser, BrowserContext, Page } from 'playwright-core';
import { serve } from '../../dev/serve';
import { createAppPage, type DevicePreset, devicePresets } from './appPage';
import { createBackendControl } from './backendControl';

/** What every run of a walk shares. */
export interface TestEnvironment {
  browser: Browser;
  build: string;
}

const LONGEST_STEP = 30_000;

interface Setting {
  look?: DevicePreset;
  /** A browser window to open the page in; each backend's storage is its own there too. */
  window?: BrowserContext;
}

export const createBrowserContext = (browser: Browser) =>
  browser.newContext({ locale: 'it-IT', hasTouch: true });

/** The browser reports each refused call as an error of its own, which a walk may well want. */
const isRefusedCall = (text: string) => text.startsWith('Failed to load resource');

const listen = (page: Page) => {
  const consoleMessages: string[] = [];
  const errors: string[] = [];
  page.on('pageerror', (error) => errors.push(String(error.stack ?? error)));
  page.on('console', (message) => {
    if (isRefusedCall(message.text())) return;
    consoleMessages.push(message.text());
    if (message.type() === 'error') errors.push(message.text());
  });
  return { said: consoleMessages, errors };
};

/** The app in a page and with a backend of its own. */
export const launchApp = async (
  { browser, build }: TestEnvironment,
  { look = devicePresets.phone, window }: Setting = {},
) => {
  const server = await serve(build);
  const context = window ?? (await createBrowserContext(browser));
  const page = await context.newPage();
  page.setDefaultTimeout(LONGEST_STEP);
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
