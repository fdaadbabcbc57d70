const { watchPlugins, passWithNoTests, displayName, ...preset } = require('jest-expo/web/jest-preset');
const withReactCompiler = require('./scripts/jest/withReactCompiler');

// In Egypt, summer time begins at midnight, so that one day begins at one o'clock.
process.env.TZ = 'Africa/Cairo';

const transformed = [
  '(jest-)?react-native',
  '@react-native',
  '@react-navigation',
  'expo',
  '@expo',
  'react-redux',
  'redux',
  'typed-redux-saga',
  'html-entities',
  'jwt-decode',
  '@noble',
  'axios',
];

const shared = {
  ...preset,
  moduleNameMapper: {
    ...preset.moduleNameMapper,
    '^@react-native/assets-registry/registry$': 'react-native-web/dist/modules/AssetRegistry',
    '^(.*/assets/images/.*)\\.png$': '$1@3x.png',
    '^react-native-reanimated-carousel$':
      '<rootDir>/node_modules/react-native-reanimated-carousel/src/index.tsx',
    '^@/(.*)$': '<rootDir>/src/$1',
  },
  transform: {
    '\\.png$': '<rootDir>/scripts/jest/imageTransform.js',
    ...withReactCompiler(preset.transform),
  },
  transformIgnorePatterns: [
    `/node_modules/(?!(${transformed.join('|')}))`,
    '/node_modules/react-native-reanimated/plugin/',
    '/node_modules/@react-native/babel-preset/',
  ],
};

module.exports = {
  // Long enough for a busy machine.
  testTimeout: 300_000,
  projects: [
    {
      ...shared,
      testMatch: ['<rootDir>/src/**/*.test.ts?(x)'],
      setupFiles: [...(preset.setupFiles ?? []), '<rootDir>/scripts/jest/setup.ts'],
    },
    {
      ...shared,
      testEnvironment: 'node',
      testMatch: ['<rootDir>/dev/**/*.test.ts'],
    },
  ],
};
