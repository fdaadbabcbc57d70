const fs = require('node:fs');
const path = require('node:path');
const { resolve } = require('./resolver');

const source = path.resolve(__dirname, '../../src');
const floors = ['platform', 'core', 'ui', 'a feature', 'app'];

/** They speak of the whole app: its state, its texts, its routes. */
const speakOfAll = ['core/state.ts', 'core/texts/textKey.ts', 'core/navigation/routeParams.ts'];

const isTest = (file) => /\.test\.tsx?$|\/testing\.tsx?$/.test(file);

const floorOf = (file) => {
  const [top] = file.split('/');
  const floor = floors.indexOf(top);
  return floor < 0 ? floors.indexOf('a feature') : floor;
};

const isAction = (file) => /(^|\/)action(s|Types)(\/|\.ts$)/.test(file);

const importsOf = (file) =>
  [...fs.readFileSync(file, 'utf8').matchAll(/^(?:import|\}) .*from '([^']+)'/gm)]
    .map(([, from]) => resolve(from, file).path)
    .filter((found) => found?.startsWith(source))
    .map((found) => path.relative(source, found));

/** What the watchers bind, by feature. */
const findWorkers = () => {
  const files = fs.readdirSync(source, { recursive: true });
  const watchers = files.filter((file) => path.basename(file) === 'watcher.ts');
  const bound = watchers.flatMap((watcher) => importsOf(path.join(source, watcher)));
  return new Set(bound.filter((file) => !isAction(file) && floorOf(file) === floors.indexOf('a feature')));
};

let workers;

const isPrivate = (file) =>
  /(^|\/)(reducer|watcher)\.ts$/.test(file) || (workers ??= findWorkers()).has(file);

const judge = (from, to, isType) => {
  const [own, other] = [floorOf(from), floorOf(to)];
  if (other > own) {
    if (isType && speakOfAll.includes(from)) return undefined;
    return `Nothing in ${floors[own]} knows ${floors[other]}: state the shape that you need, and let it be filled from above.`;
  }
  const isOtherFeature = floors[own] === 'a feature' && from.split('/')[0] !== to.split('/')[0];
  if (isOtherFeature && other === own && isPrivate(to))
    return 'Reducers, watchers and workers belong to their feature: dispatch its action instead.';
  return undefined;
};

/** Keeps the floors of src: app > features > ui > core > platform. */
module.exports = {
  create: (context) => {
    const from = path.relative(source, context.filename);
    if (from.startsWith('..') || isTest(from)) return {};

    const check = (node) => {
      const target = node.source?.value && resolve(node.source.value, context.filename).path;
      if (!target?.startsWith(source)) return;
      const isType = node.importKind === 'type' || node.exportKind === 'type';
      const message = judge(from, path.relative(source, target), isType);
      if (message) context.report({ node, message });
    };

    return {
      ImportDeclaration: check,
      ImportExpression: check,
      TSImportType: check,
      ExportNamedDeclaration: check,
      ExportAllDeclaration: check,
    };
  },
};
