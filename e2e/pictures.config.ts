/*
 * Extends the base Playwright config with one project per device preset, and swaps Playwright's
 * own screenshots for an observer and a contact sheet reporter.
 */
import { defineConfig } from '@playwright/test';
import { devicePresets } from './harness/appPage';
import type { WalkOptions } from './harness/walk';
import walks from '../playwright.config';

const devices = Object.keys(devicePresets) as WalkOptions['device'][];

export default defineConfig<WalkOptions>(walks, {
  reporter: [['list'], ['./harness/screenshots/ContactSheets.ts']],
  use: { observer: 'takeScreenshots', screenshot: 'off' },
  projects: devices.map((device) => ({ name: device, use: { device } })),
});
