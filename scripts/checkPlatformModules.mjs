import { mkdirSync, readdirSync, writeFileSync } from 'node:fs';
import path from 'node:path';
import { pathToFileURL } from 'node:url';
import { root } from './root.mjs';
import { run } from './run.mjs';

const platform = path.join(root, 'src/platform');
const folder = path.join(root, 'node_modules/.cache/twins');

const findPlatformModules = () =>
  readdirSync(platform, { recursive: true })
    .map((file) => /^(.+)(\.(?:web|ios))\.tsx?$/.exec(file))
    .filter(Boolean)
    .map(([, name, suffix]) => [path.join(platform, name), path.join(platform, name + suffix)]);

/**
 * Both must export the same functions, with the same parameters and the same promised results. Other results,
 * such as JSX, may differ.
 */
const head = `
type Promised<Result> = Result extends Promise<unknown> ? Result : unknown;
type Offer<Module> = {
  [Name in keyof Module]: Module[Name] extends (...given: infer Given) => infer Result
    ? (...given: Given) => Promised<Result>
    : Module[Name];
};
declare function compare<
  Phone extends Record<keyof Twin, unknown>,
  Twin extends Offer<Phone>,
>(): [Phone, Twin];
`;

const compare = ([phone, twin]) => `compare<typeof import('${phone}'), typeof import('${twin}')>();`;

/** TypeScript compiles the app against `x.ts`: this checks that `x.web.ts` and `x.ios.ts` export the same. */
export const checkPlatformModules = () => {
  mkdirSync(folder, { recursive: true });
  writeFileSync(path.join(folder, 'twins.ts'), head + findPlatformModules().map(compare).join('\n'));
  writeFileSync(
    path.join(folder, 'tsconfig.json'),
    JSON.stringify({
      extends: '../../../tsconfig.json',
      compilerOptions: { tsBuildInfoFile: './info.json' },
      include: [],
      files: ['twins.ts'],
    }),
  );
  return run('tsc', ['--noEmit', '--project', folder]);
};

if (import.meta.url === pathToFileURL(process.argv[1]).href) {
  const { code, output } = await checkPlatformModules();
  console.log(output);
  process.exitCode = code;
}
