const { watch } = require('node:fs');
const path = require('node:path');
const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);

const loadBackend = () => {
  const { register } = require('tsx/cjs/api');
  const tsx = register({ namespace: String(Date.now()) });
  return tsx.require('./dev/backend/createBackend.ts', __filename).createBackend();
};

/** The preview's backend answers at the preview's own address, and starts anew when it is edited. */
config.server.enhanceMiddleware = (metro) => {
  let backend = loadBackend();
  const reload = () => {
    try {
      backend = loadBackend();
    } catch (error) {
      console.error(error);
    }
  };
  watch(path.join(__dirname, 'dev/backend'), { recursive: true }, reload).unref();

  const express = require('express');
  return express()
    .use((request, response, next) => backend(request, response, next))
    .use(metro);
};

module.exports = config;
