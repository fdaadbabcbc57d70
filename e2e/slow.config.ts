import { defineConfig } from '@playwright/test';
import type { WalkOptions } from './harness/walk';
import walks from '../playwright.config';

export default defineConfig<WalkOptions>(walks, { use: { isSlow: true } });
