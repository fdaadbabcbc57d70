const { readFileSync } = require('node:fs');

const settingsFile = process.env.APP_SETTINGS;

module.exports = {
  name: 'CorvenaMutua',
  slug: 'customer-app',
  version: '1.0.0',
  orientation: 'default',
  userInterfaceStyle: 'light',
  platforms: ['ios', 'android', 'web'],
  web: { bundler: 'metro', output: 'single', lang: 'it' },
  experiments: { reactCompiler: true },
  extra: settingsFile ? { settings: JSON.parse(readFileSync(settingsFile, 'utf8')) } : {},
};
