import { spawnSync } from 'node:child_process';
import { existsSync } from 'node:fs';
import path from 'node:path';

const names = ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable'];

export const findChromium = () => {
  const folders = (process.env.PATH ?? '').split(path.delimiter);
  const places = folders.flatMap((folder) => names.map((name) => path.join(folder, name)));
  return process.env.CHROMIUM ?? places.find((place) => existsSync(place));
};

export const installChromium = () => {
  if (findChromium()) return;
  if (process.getuid?.() !== 0) {
    throw new Error(
      'The walks need Chromium: run "sudo apt-get install chromium", or set CHROMIUM to its path.',
    );
  }
  console.log('Installing Chromium…');
  const options = {
    stdio: ['ignore', 'ignore', 'inherit'],
    env: { ...process.env, DEBIAN_FRONTEND: 'noninteractive' },
  };
  spawnSync('apt-get', ['update', '-q'], options);
  const { status } = spawnSync(
    'apt-get',
    ['install', '-qy', '--no-install-recommends', 'chromium', 'fonts-liberation'],
    options,
  );
  if (status !== 0 || !findChromium()) throw new Error('Chromium could not be installed: see above.');
};
