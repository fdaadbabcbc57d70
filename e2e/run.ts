import { mkdtempSync, readdirSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import path from 'node:path';
import { parseArgs } from 'node:util';
import { buildApp } from '../scripts/buildApp.mjs';
import { checkWalks } from './harness/checkWalks';
import { launchBrowser } from './harness/launchBrowser';
import { screenshotWalks } from './harness/screenshots/screenshotWalks';
import { runWalksWithFaults } from './harness/faults/runWalksWithFaults';
import { collectWalks, type Walk } from './harness/walk';

const SUFFIX = '.walk.ts';

const { values, positionals: words } = parseArgs({
  allowPositionals: true,
  options: {
    build: { type: 'string' },
    pictures: { type: 'boolean' },
    slow: { type: 'boolean' },
    trouble: { type: 'boolean' },
  },
});

const files = readdirSync(__dirname).filter((file) => file.endsWith(SUFFIX));

const fits = (file: string, word: string) => file.toLowerCase().includes(word.toLowerCase());

/** Loads the files whose names contain one of the words, or all files without words. */
const loadWalks = async () => {
  const unknown = words.find((word) => !files.some((file) => fits(file, word)));
  if (unknown) {
    const topics = files.map((file) => path.basename(file, SUFFIX));
    console.error(`No walks are called "${unknown}". There are ${topics.join(', ')}.`);
    process.exit(1);
  }

  const picked = files.filter((file) => words.length === 0 || words.some((word) => fits(file, word)));
  const walks: Walk[] = [];
  for (const file of picked) {
    await import(path.join(__dirname, file));
    walks.push(...collectWalks(path.basename(file, SUFFIX)));
  }
  return walks;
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
  const browser = await launchBrowser();
  const build = values.build ?? (await makeBuild());
  const walkAll = values.pictures ? screenshotWalks : values.trouble ? runWalksWithFaults : checkWalks;
  const isFine = await walkAll({ browser, build, isSlow: values.slow }, walks);
  await browser.close();
  process.exit(isFine ? 0 : 1);
};

run();
