const FILES = '\\.[jt]sx?$';

/** Compiles the app's code as the builds do: with the React Compiler, which they don't use for packages. */
module.exports = ({ [FILES]: [babelJest, options], ...others }) => ({
  ...others,
  [`/node_modules/.*${FILES}`]: [babelJest, options],
  [FILES]: [babelJest, { ...options, caller: { ...options.caller, supportsReactCompiler: true } }],
});
