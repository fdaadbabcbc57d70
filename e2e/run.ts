import { mkdtempSync, readdirSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import path from 'node:path';
import { parseArgs } from 'node:util';
import { chromium } from 'playwright-core';
import { findChromium } from '../scripts/chromium.mjs';
import { buildApp } from '../scripts/buildApp.mjs';
import { runWalk } from './harness/runWalk';
import { takeWalks, type Walk } from './harness/walk';

const AT_ONCE = 4;

const { values, positionals: words } = parseArgs({
  allowPositionals: true,
  options: { build: { type: 'string' } },
});

/** Each word picks the files whose names have it; no word picks all. */
const loadWalks = async () => {
  const files = readdirSync(__dirname).filter((file) => file.endsWith('.walk.ts'));
  const picked = files.filter((file) => words.length === 0 || words.some((word) => file.includes(word)));
  await Promise.all(picked.map((file) => import(path.join(__dirname, file))));
  return takeWalks();
};

const makeBuild = async () => {
  const folder = mkdtempSync(path.join(tmpdir(), 'walks-'));
  process.on('exit', () => rmSync(folder, { recursive: true, force: true }));
  const { code, output } = await buildApp('web', folder);
  if (code !== 0) throw new Error(output);
  return folder;
};

const run = async () => {
  const walks = await loadWalks();
  const build = values.build ?? (await makeBuild());
  const browser = await chromium.launch({ executablePath: findChromium() });
  const waiting = [...walks];
  let failed = 0;

  const walkOn = async (): Promise<void> => {
    const walk: Walk | undefined = waiting.shift();
    if (!walk) return;
    const start = Date.now();
    const failure = await runWalk(browser, build, walk);
    const seconds = ((Date.now() - start) / 1000).toFixed(1);
    console.log(`${failure ? '✗' : '✓'} ${walk.name} (${seconds} s)${failure ? `\n${failure}\n` : ''}`);
    if (failure) failed += 1;
    return walkOn();
  };

  await Promise.all(Array.from({ length: AT_ONCE }, walkOn));
  await browser.close();
  console.log(`${walks.length - failed} passed, ${failed} failed`);
  process.exit(failed > 0 ? 1 : 0);
};

run();
