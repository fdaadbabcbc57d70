import { mkdirSync } from 'node:fs';
import path from 'node:path';
import type { Page } from 'playwright-core';
import { fileName } from './fileName';

const FAILURES = path.resolve(__dirname, '../failures');

/** Resolves to the path of the screenshot. */
export const saveFailureScreenshot = async (page: Page, name: string) => {
  mkdirSync(FAILURES, { recursive: true });
  const file = path.join(FAILURES, `${fileName(name)}.png`);
  const isTaken = await page.screenshot({ path: file }).catch(() => undefined);
  return isTaken ? path.relative(process.cwd(), file) : 'none';
};
