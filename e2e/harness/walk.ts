import path from 'node:path';
import { type Page, test } from '@playwright/test';
import { serve } from '../../dev/serve';
import { type AppPage, createAppPage, devicePresets } from './appPage';
import { type BackendControl, createBackendControl } from './backendControl';
import { checkPage } from './checkPage';
import { recordCalls } from './faults/recordCalls';
import { repeatWithFaults } from './faults/repeatWithFaults';
import { runWithFault } from './faults/runWithFault';
import type { Observer } from './observer';
import { takeScreenshots } from './screenshots/takeScreenshots';
import { addSteps } from './steps';

export interface WalkFixtures {
  app: AppPage;
  backend: BackendControl;
}

const observers = { checkPage, recordCalls, runWithFault, takeScreenshots } satisfies Record<
  string,
  Observer
>;

/** Set by the configurations. */
export interface WalkOptions {
  device: keyof typeof devicePresets;
  /** Delays every response of the backend. */
  isSlow: boolean;
  observer: keyof typeof observers;
}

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

const HARNESS_FRAMES = new RegExp(`^ +at .*${path.basename(__dirname)}/.*\\n`, 'gm');

const walkOnce = test.extend<WalkFixtures & WalkOptions & { url: string }>({
  device: ['phone', { option: true }],
  isSlow: [false, { option: true }],
  observer: ['checkPage', { option: true }],
  url: async ({ isSlow }, provide) => {
    const server = await serve(process.env.PREVIEW_BUILD!, { isSlow });
    await provide(server.url);
    server.close();
  },
  backend: async ({ url }, provide) => provide(createBackendControl(url)),
  app: async ({ page, url, backend, device, observer }, provide, testInfo) => {
    await page.addInitScript(avoidRandomTours);
    const app = createAppPage(page, url, devicePresets[device]);
    const launched = { app, backend, page, ...listen(page) };
    const { end, ...hooks } = await observers[observer](launched, testInfo);
    addSteps(app, hooks);
    await provide(app);
    // A failure points at the walk, not at a helper.
    for (const error of testInfo.errors) error.stack = error.stack?.replace(HARNESS_FRAMES, '');
    await end?.();
  },
});

/** Defines an end-to-end test. It runs in its own page with its own backend. */
export const walk: typeof walkOnce = process.env.REPEAT_WITH_FAULTS ? repeatWithFaults(walkOnce) : walkOnce;
