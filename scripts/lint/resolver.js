const fs = require('node:fs');
const path = require('node:path');

const root = path.resolve(__dirname, '../..');
const endings = ['', '.web.tsx', '.web.ts', '.tsx', '.ts', '/index.tsx', '/index.ts', '.js'];

const isFile = (file) => fs.statSync(file, { throwIfNoEntry: false })?.isFile() ?? false;

/** Resolves the app's own files as the browser build does. The type checker resolves packages. */
exports.interfaceVersion = 2;
exports.resolve = (source, from) => {
  const isOwn = source.startsWith('@/') || source.startsWith('.');
  if (!isOwn) return { found: true, path: null };
  const base = source.startsWith('@/')
    ? path.join(root, 'src', source.slice(2))
    : path.resolve(path.dirname(from), source);
  const file = endings.map((ending) => base + ending).find(isFile);
  return file ? { found: true, path: file } : { found: false };
};
