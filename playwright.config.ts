import path from 'node:path';
import { defineConfig } from '@playwright/test';
import { launchOptions } from './e2e/harness/launchOptions';
import { STEP_TIMEOUT } from './e2e/harness/readUntil';
import type { WalkOptions } from './e2e/harness/walk';

const folder = path.join(__dirname, 'e2e');

export default defineConfig<WalkOptions>({
  testDir: folder,
  testMatch: '*.walk.ts',
  outputDir: path.join(folder, 'results'),
  globalSetup: path.join(folder, 'harness/setUp.ts'),
  fullyParallel: true,
  workers: '100%',
  // Each step has its own.
  timeout: 0,
  reporter: 'list',
  use: {
    launchOptions,
    locale: 'it-IT',
    hasTouch: true,
    actionTimeout: STEP_TIMEOUT,
    navigationTimeout: STEP_TIMEOUT,
    screenshot: 'only-on-failure',
  },
});
