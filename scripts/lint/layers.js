const fs = require('node:fs');
const path = require('node:path');
const { resolve } = require('./resolver');

const source = path.resolve(__dirname, '../../src');
const layers = ['platform', 'core', 'ui', 'a feature', 'app'];

/** The types of these files describe the whole app: its state, texts and routes. */
const mayImportTypesFromAbove = ['core/state.ts', 'core/texts/textKey.ts', 'core/navigation/routeParams.ts'];

const isTest = (file) => /\.test\.tsx?$|\/testing\.tsx?$/.test(file);

const layerOf = (file) => {
  const [top] = file.split('/');
  const layer = layers.indexOf(top);
  return layer < 0 ? layers.indexOf('a feature') : layer;
};

const isAction = (file) => /(^|\/)action(s|Types)(\/|\.ts$)/.test(file);

const importsOf = (file) =>
  [...fs.readFileSync(file, 'utf8').matchAll(/^(?:import|\}) .*from '([^']+)'/gm)]
    .map(([, from]) => resolve(from, file).path)
    .filter((found) => found?.startsWith(source))
    .map((found) => path.relative(source, found));

/** Workers that the watchers import, by feature. */
const findWorkers = () => {
  const files = fs.readdirSync(source, { recursive: true });
  const watchers = files.filter((file) => path.basename(file) === 'watcher.ts');
  const bound = watchers.flatMap((watcher) => importsOf(path.join(source, watcher)));
  return new Set(bound.filter((file) => !isAction(file) && layerOf(file) === layers.indexOf('a feature')));
};

let workers;

const isPrivate = (file) =>
  /(^|\/)(reducer|watcher)\.ts$/.test(file) || (workers ??= findWorkers()).has(file);

const findViolation = (from, to, isType) => {
  const [own, other] = [layerOf(from), layerOf(to)];
  if (other > own) {
    if (isType && mayImportTypesFromAbove.includes(from)) return undefined;
    return `Nothing in ${layers[own]} knows ${layers[other]}: state the shape that you need, and let it be filled from above.`;
  }
  const isOtherFeature = layers[own] === 'a feature' && from.split('/')[0] !== to.split('/')[0];
  if (isOtherFeature && other === own && isPrivate(to))
    return 'Reducers, watchers and workers belong to their feature: dispatch its action instead.';
  return undefined;
};

/** Checks the layers of src: app > features > ui > core > platform. */
module.exports = {
  create: (context) => {
    const from = path.relative(source, context.filename);
    if (from.startsWith('..') || isTest(from)) return {};

    const check = (node) => {
      const target = node.source?.value && resolve(node.source.value, context.filename).path;
      if (!target?.startsWith(source)) return;
      const isType = node.importKind === 'type' || node.exportKind === 'type';
      const message = findViolation(from, path.relative(source, target), isType);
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
