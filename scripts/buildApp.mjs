import { run } from './run.mjs';

/** @param {'web' | 'android' | 'ios'} platform */
export const buildApp = (platform, folder) =>
  run('expo', ['export', '--platform', platform, '--output-dir', folder]);
