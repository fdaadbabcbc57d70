import { readdirSync, renameSync } from 'node:fs';
import path from 'node:path';
import { run } from './run.mjs';

/** Expo's browser build keeps an image's density in the file name, but requests the image without it. */
const dropDensities = (folder) => {
  const files = readdirSync(folder, { recursive: true }).map((file) => path.join(folder, file));
  files
    .filter((file) => file.endsWith('@3x.png'))
    .forEach((file) => renameSync(file, file.replace('@3x.png', '.png')));
};

/** @param {'web' | 'android' | 'ios'} platform */
export const buildApp = async (platform, folder) => {
  const result = await run('expo', ['export', '--platform', platform, '--output-dir', folder]);
  if (result.code === 0 && platform === 'web') dropDensities(folder);
  return result;
};
