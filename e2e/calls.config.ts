import { defineConfig } from '@playwright/test';
import { CALLS_REPORT } from './harness/faults/recordedWalks';
import type { WalkOptions } from './harness/walk';
import walks from '../playwright.config';

/** Records the backend calls of the walks, for `faults.config.ts`. */
export default defineConfig<WalkOptions>(walks, {
  reporter: [['line'], ['json', { outputFile: CALLS_REPORT }]],
  use: { observer: 'recordCalls' },
});
