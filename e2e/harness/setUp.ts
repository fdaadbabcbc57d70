import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import path from 'node:path';
import { chromium } from '@playwright/test';
import { launchOptions } from './launchOptions';

const checkBrowser = async () => {
  try {
    await (await chromium.launch(launchOptions)).close();
  } catch (cause) {
    throw new Error('The walks need Chromium or Chrome. Install one of them, or set CHROMIUM to its path.', {
      cause,
    });
  }
};

/** Builds the preview for the walks, unless `PREVIEW_BUILD` names the folder of a build. */
export default async () => {
  await checkBrowser();
  if (process.env.PREVIEW_BUILD) return undefined;

  // Playwright can't load this module at the top: it uses `import.meta`.
  const { buildApp } = await import('../../scripts/buildApp.mjs');
  const folder = mkdtempSync(path.join(tmpdir(), 'walks-'));
  const { code, output } = await buildApp('web', folder);
  if (code !== 0) throw new Error(output);
  process.env.PREVIEW_BUILD = folder;
  return () => {
    delete process.env.PREVIEW_BUILD;
    rmSync(folder, { recursive: true, force: true });
  };
};
