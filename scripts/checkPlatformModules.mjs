import { mkdirSync, readdirSync, writeFileSync } from 'node:fs';
import path from 'node:path';
import { pathToFileURL } from 'node:url';
import { root } from './root.mjs';
import { run } from './run.mjs';

const platform = path.join(root, 'src/platform');
const folder = path.join(root, 'node_modules/.cache/twins');

const files = readdirSync(platform, { recursive: true }).map((file) => path.join(platform, file));

/** Paths without their ending, `.ts` or `.tsx`. */
const twins = files
  .map((file) => /^((.+)\.(?:android|ios|web))(\.tsx?)$/.exec(file))
  .filter(Boolean)
  .map(([, twin, module, ending]) => ({ twin, module, ending }));

/** Metro takes `x.ts` before it looks for `x.web.tsx`, so the app would lack the twin. */
const findUnused = () => twins.filter(({ module, ending }) => !files.includes(module + ending));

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

const compare = ({ module, twin }) => `compare<typeof import('${module}'), typeof import('${twin}')>();`;

/** TypeScript compiles the app against `x.ts`: this checks that its twins, such as `x.web.ts`, export the same. */
export const checkPlatformModules = () => {
  const unused = findUnused();
  if (unused.length > 0) {
    const names = unused.map(({ twin, ending }) => path.relative(root, twin + ending)).join(', ');
    return { code: 1, output: `These need the same ending as the module that they replace: ${names}` };
  }

  mkdirSync(folder, { recursive: true });
  writeFileSync(path.join(folder, 'twins.ts'), head + twins.map(compare).join('\n'));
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
