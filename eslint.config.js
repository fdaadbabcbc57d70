const { defineConfig, globalIgnores } = require('eslint/config');
const expo = require('eslint-config-expo/flat');
const layers = require('./scripts/lint/layers');

const device = {
  name: 'react-native',
  importNames: ['Alert', 'AppState', 'BackHandler', 'Linking', 'NativeModules', 'Platform'],
  message: 'Only src/platform knows the device: use or add a module there.',
};

/** Reports effects that return something else than a clean-up function, which React would call. */
const returningEffect = {
  selector:
    'CallExpression[callee.name=/^use(Layout|Focus)?Effect$/] > ArrowFunctionExpression' +
    " > CallExpression.body:not([callee.name=/^on[A-Z]/], [callee.property.name='addListener'])",
  message: 'React would call what this returns as a clean-up function: write `() => void act()`.',
};

const dates = {
  regex: '^dayjs',
  message: 'Import `dayjs` from src/core/dayjs.ts, which adds its plugins and its Italian texts.',
};

const sorting = {
  property: 'toSorted',
  message: "The phones' JavaScript engine lacks it: sort a copy, as in `[...items].sort()`.",
};

module.exports = defineConfig([
  globalIgnores([
    'dist/',
    'build/',
    'android/',
    'ios/',
    'e2e/pictures/',
    'e2e/results/',
    'playwright-report/',
  ]),
  expo,
  {
    plugins: { local: { rules: { layers } } },
    settings: { 'import/resolver': { [require.resolve('./scripts/lint/resolver.js')]: {} } },
    rules: {
      'local/layers': 'error',
      'import/no-cycle': 'error',
      'import/no-unresolved': 'off',
      'import/named': 'off',
      'import/namespace': 'off',
      'import/no-named-as-default': 'off',
      'import/no-named-as-default-member': 'off',
      // A constant and a type may have the same name. The compiler reports real redeclarations.
      '@typescript-eslint/no-redeclare': 'off',
      'no-restricted-syntax': ['error', returningEffect],
      'no-restricted-imports': ['error', { paths: [device], patterns: [dates] }],
    },
  },
  { files: ['src/**'], rules: { 'no-restricted-properties': ['error', sorting] } },
  { files: ['index.ts'], rules: { '@typescript-eslint/no-require-imports': 'off' } },
  { files: ['src/platform/**', 'src/core/dayjs.ts'], rules: { 'no-restricted-imports': 'off' } },
  {
    files: ['*.js', 'scripts/**', 'dev/**', 'e2e/**'],
    languageOptions: {
      globals: { __dirname: 'readonly', Buffer: 'readonly', process: 'readonly' },
    },
  },
]);
