import { spawnSync } from 'node:child_process';
import { existsSync, readFileSync } from 'node:fs';
import path from 'node:path';
import { root } from './root.mjs';

const packagesOf = (file) => {
  const place = path.join(root, file);
  return existsSync(place) ? JSON.parse(readFileSync(place, 'utf8')).packages : {};
};

/**
 * npm writes a list of installed packages: the installation is complete if it contains the whole lock file.
 */
const areInstalled = () => {
  const wanted = Object.entries(packagesOf('package-lock.json'));
  const installed = packagesOf('node_modules/.package-lock.json');
  return wanted.every(
    ([place, { version, optional, devOptional }]) =>
      place === '' || optional || devOptional || installed[place]?.version === version,
  );
};

export const installPackages = () => {
  if (areInstalled()) return;
  console.log('Installing packages…');
  const { status } = spawnSync('npm', ['install', '--no-audit', '--no-fund', '--loglevel=error'], {
    cwd: root,
    stdio: ['ignore', 'ignore', 'inherit'],
  });
  if (status !== 0) throw new Error('The packages could not be installed: see above.');
};
