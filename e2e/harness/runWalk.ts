import { mkdirSync } from 'node:fs';
import path from 'node:path';
import type { Browser, Page } from 'playwright-core';
import { serve } from '../../dev/serve';
import { createAppPage } from './appPage';
import { createBackendControl } from './backendControl';
import type { Walk } from './walk';

const FAILURES = path.resolve(__dirname, '../failures');
const LONGEST_STEP = 30_000;

/** The browser reports each refused call as an error of its own, which a walk may well want. */
const isRefusedCall = (text: string) => text.startsWith('Failed to load resource');

const collectErrors = (page: Page) => {
  const errors: string[] = [];
  page.on('pageerror', (error) => errors.push(String(error.stack ?? error)));
  page.on('console', (message) => {
    if (message.type() === 'error' && !isRefusedCall(message.text())) errors.push(message.text());
  });
  return errors;
};

const takePicture = async (page: Page, name: string) => {
  mkdirSync(FAILURES, { recursive: true });
  const file = path.join(FAILURES, `${name.replace(/[^\p{L}\d]+/gu, '-')}.png`);
  await page.screenshot({ path: file });
  return path.relative(process.cwd(), file);
};

/** Resolves to what went wrong, if anything. */
export const runWalk = async (browser: Browser, build: string, { name, steps }: Walk) => {
  const server = await serve(build);
  const context = await browser.newContext({ locale: 'it-IT', hasTouch: true });
  context.setDefaultTimeout(LONGEST_STEP);
  const page = await context.newPage();
  const errors = collectErrors(page);
  try {
    await steps({ app: createAppPage(page, server.url), backend: createBackendControl(server.url) });
    if (errors.length > 0) throw new Error(`The page reported errors:\n${errors.join('\n')}`);
    return undefined;
  } catch (error) {
    const picture = await takePicture(page, name).catch(() => 'none');
    const reported = errors.length > 0 ? `\nThe page reported:\n${errors.join('\n')}` : '';
    return `${error instanceof Error ? error.stack : error}\nPicture: ${picture}${reported}`;
  } finally {
    await context.close();
    server.close();
  }
};
