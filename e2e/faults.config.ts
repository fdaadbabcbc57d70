import { defineConfig } from '@playwright/test';
import type { WalkOptions } from './harness/walk';
import walks from '../playwright.config';

// Read by `harness/walk.ts`.
process.env.REPEAT_WITH_FAULTS = 'true';

/** Repeats the recorded walks with a fault in each backend call. */
export default defineConfig<WalkOptions>(walks, {
  reporter: [['line'], ['./harness/faults/FaultReporter.ts']],
  use: { observer: 'runWithFault', screenshot: 'off' },
});
