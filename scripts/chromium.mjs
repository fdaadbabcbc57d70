import { spawnSync } from 'node:child_process';
import { existsSync } from 'node:fs';
import path from 'node:path';

const names = ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable'];

export const findChromium = () => {
  const folders = (process.env.PATH ?? '').split(path.delimiter);
  const places = folders.flatMap((folder) => names.map((name) => path.join(folder, name)));
  return process.env.CHROMIUM ?? places.find((place) => existsSync(place));
};

/** Only root can install it. If it is still missing afterwards, the walks say so. */
export const installChromium = () => {
  if (findChromium() || process.getuid?.() !== 0) return;
  console.log('Installing Chromium…');
  const options = {
    stdio: ['ignore', 'ignore', 'inherit'],
    env: { ...process.env, DEBIAN_FRONTEND: 'noninteractive' },
  };
  spawnSync('apt-get', ['update', '-q'], options);
  spawnSync(
    'apt-get',
    ['install', '-qy', '--no-install-recommends', 'chromium', 'fonts-liberation'],
    options,
  );
};
