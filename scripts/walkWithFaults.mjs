import { spawnSync } from 'node:child_process';

const test = (config, ...words) =>
  spawnSync('playwright', ['test', '--config', `e2e/${config}.config.ts`, ...words], { stdio: 'inherit' })
    .status ?? 1;

/** Records the backend calls of the walks, then repeats the walks with a fault in each call. */
process.exitCode = test('calls', ...process.argv.slice(2)) || test('faults');
