import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import path from 'node:path';
import { buildApp } from './buildApp.mjs';
import { checkPlatformModules } from './checkPlatformModules.mjs';
import { installChromium } from './chromium.mjs';
import { installPackages } from './packages.mjs';
import { run } from './run.mjs';

const builds = mkdtempSync(path.join(tmpdir(), 'app-'));
const total = { passed: 0, failed: 0 };

/** Reads the counts in the summary of a test runner. A step without a summary is a single check. */
const countOf = ({ code, output }) => {
  const summary = output.match(/^(Tests:| +\d+ (passed|failed)).*$/gm)?.join();
  const number = (word) => Number(new RegExp(`(\\d+) ${word}`).exec(summary)?.[1] ?? 0);
  const [passed, failed] = summary ? [number('passed'), number('failed')] : [code === 0 ? 1 : 0, 0];
  return { passed, failed: code === 0 ? failed : Math.max(failed, 1) };
};

const check = async (name, work) => {
  const start = Date.now();
  const result = await work();
  const { passed, failed } = countOf(result);
  total.passed += passed;
  total.failed += failed;
  const seconds = Math.round((Date.now() - start) / 1000);
  const count = passed + failed > 1 ? `, ${passed} passed, ${failed} failed` : '';
  console.log(`${result.code === 0 ? '✓' : '✗'} ${name} (${seconds} s${count})`);
  if (result.code !== 0) console.log(`\n${result.output}\n`);
  return result.code === 0;
};

const build = (platform) => () => buildApp(platform, path.join(builds, platform));

const testAll = async () => {
  installPackages();
  installChromium();
  const [isBuilt] = await Promise.all([
    check('browser build', build('web')),
    check('Android bundle', build('android')),
    check('iOS bundle', build('ios')),
    check('types', () => run('tsc', ['--noEmit'])),
    check('phone and browser twins', checkPlatformModules),
    check('lint', () => run('eslint', ['.', '--max-warnings=0'])),
    check('format', () => run('prettier', ['--check', '.', '--log-level=warn'])),
    check('unit tests', () => run('jest', [])),
    check('phone screens', () => run('jest', ['--config', 'e2e/phones/jest.config.js'])),
  ]);
  const preview = { PREVIEW_BUILD: path.join(builds, 'web') };
  if (isBuilt) await check('walks', () => run('playwright', ['test'], preview));
};

try {
  await testAll();
} catch (error) {
  total.failed += 1;
  console.error(error.message);
}
rmSync(builds, { recursive: true, force: true });
console.log(`${total.passed} passed, ${total.failed} failed`);
process.exitCode = total.failed > 0 ? 1 : 0;
