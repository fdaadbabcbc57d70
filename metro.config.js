const { watch } = require('node:fs');
const path = require('node:path');
const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);

let backend;

const loadBackend = () => {
  const tsx = require('tsx/cjs/api').register({ namespace: String(Date.now()) });
  backend = tsx.require('./dev/backend/createBackend.ts', __filename).createBackend();
};

/** Keeps the running backend if its edited code has an error. */
const reloadBackend = () => {
  try {
    loadBackend();
  } catch (error) {
    console.error(error);
  }
};

const startBackend = () => {
  loadBackend();
  watch(path.join(__dirname, 'dev/backend'), { recursive: true }, reloadBackend);
};

/** Adds the local backend to the server of the preview, so that both have the same address. */
config.server.enhanceMiddleware = (metro) => {
  const serveBackend = (request, response, next) => {
    if (!backend) startBackend();
    backend(request, response, next);
  };
  return require('express')().use(serveBackend).use(metro);
};

const carousel = 'react-native-reanimated-carousel';

/** In browsers, `InteractionManager` of React Navigation would import all of React Native, for an API that phones no longer have. */
const isInteractionManager = (name, importer) =>
  name === '../InteractionManager' && importer.includes('@react-navigation');

config.resolver.resolveRequest = (context, name, platform) => {
  if (platform === 'web' && isInteractionManager(name, context.originModulePath)) return { type: 'empty' };
  // The carousel's build for browsers doesn't work with the installed Reanimated: all platforms use its source.
  const conditions = name === carousel ? { unstable_conditionNames: ['react-native'] } : {};
  return context.resolveRequest({ ...context, ...conditions }, name, platform);
};

/** Modules run when they are first used, so that the login screen opens sooner. */
config.transformer.getTransformOptions = async () => ({ transform: { inlineRequires: true } });

/** The settings are part of the compiled code, so builds with other settings need their own cache. */
config.cacheVersion += process.env.EXPO_PUBLIC_SETTINGS ?? '';

module.exports = config;
