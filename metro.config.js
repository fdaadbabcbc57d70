const { watch } = require('node:fs');
const path = require('node:path');
const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);

let backend;

const loadBackend = () => {
  const tsx = require('tsx/cjs/api').register({ namespace: String(Date.now()) });
  backend = tsx.require('./dev/backend/createBackend.ts', __filename).createBackend();
};

/** An edit that doesn't load leaves the backend as it was. */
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

/** The preview's backend answers at the preview's own address. */
config.server.enhanceMiddleware = (metro) => {
  const answer = (request, response, next) => {
    if (!backend) startBackend();
    backend(request, response, next);
  };
  return require('express')().use(answer).use(metro);
};

const carousel = 'react-native-reanimated-carousel';

/** This file of React Navigation imports all of React Native in browsers, for an API that phones no longer have. */
const isInteractionManager = (name, importer) =>
  name === '../InteractionManager' && importer.includes('@react-navigation');

config.resolver.resolveRequest = (context, name, platform) => {
  if (platform === 'web' && isInteractionManager(name, context.originModulePath)) return { type: 'empty' };
  // The browser gets the carousel's source, as phones do: its own build doesn't fit the installed Reanimated.
  const conditions = name === carousel ? { unstable_conditionNames: ['react-native'] } : {};
  return context.resolveRequest({ ...context, ...conditions }, name, platform);
};

/** A module is evaluated when it is first used: the login screen waits for none that it doesn't need. */
config.transformer.getTransformOptions = async () => ({ transform: { inlineRequires: true } });

/** No build takes another one's settings out of the cache. */
config.cacheVersion += process.env.EXPO_PUBLIC_SETTINGS ?? '';

module.exports = config;
