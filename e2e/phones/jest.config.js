const path = require('node:path');
const withReactCompiler = require('../../scripts/jest/withReactCompiler');

const rootDir = path.resolve(__dirname, '../..');

const transformed = [
  'react-native',
  '@react-native',
  '@react-navigation',
  'expo',
  '@expo',
  '@kingstinct',
  'lottie-react-native',
  'react-redux',
  'redux',
  'typed-redux-saga',
  'html-entities',
  'react-freeze',
  'jwt-decode',
  '@noble',
  'yoga-layout',
];

/** The preset's own setup files would mock React Native's components and renderer. */
const toProject = (os) => {
  const { watchPlugins, passWithNoTests, ...preset } = require(`jest-expo/${os}/jest-preset`);
  return {
    ...preset,
    rootDir,
    testMatch: ['<rootDir>/e2e/phones/*.test.ts?(x)'],
    moduleNameMapper: {
      ...preset.moduleNameMapper,
      '^(.*/assets/images/.*)\\.png$': '$1@3x.png',
      '^@/(.*)$': '<rootDir>/src/$1',
    },
    transform: withReactCompiler(preset.transform),
    resolver: '<rootDir>/e2e/phones/resolver.js',
    setupFiles: ['<rootDir>/e2e/phones/nativeModules.ts', '<rootDir>/e2e/phones/packages.ts'],
    fakeTimers: {
      enableGlobally: true,
      now: Date.parse('2026-05-04T10:00:00'),
      // Node.js needs them to call the local backend.
      doNotFake: ['nextTick', 'queueMicrotask'],
    },
    transformIgnorePatterns: [
      `/node_modules/(?!(${transformed.join('|')}))`,
      '/node_modules/react-native-reanimated/plugin/',
      '/node_modules/@react-native/babel-preset/',
    ],
  };
};

module.exports = {
  rootDir,
  // Long enough for a busy machine.
  testTimeout: 300_000,
  // The test collects what React Native logs.
  silent: true,
  projects: ['ios', 'android'].map(toProject),
};
