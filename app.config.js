const { readFileSync } = require('node:fs');

const settingsFile = process.env.APP_SETTINGS;

module.exports = {
  name: 'Corvena',
  slug: 'customer-app',
  version: '1.0.0',
  orientation: 'default',
  userInterfaceStyle: 'light',
  platforms: ['ios', 'android', 'web'],
  web: { bundler: 'metro', output: 'single', lang: 'it' },
  plugins: [
    [
      'expo-camera',
      {
        cameraPermission:
          'Serve a leggere il codice della tua polizza e a fotografare i documenti da allegare.',
        microphonePermission: false,
        recordAudioAndroid: false,
      },
    ],
  ],
  experiments: { reactCompiler: true },
  extra: settingsFile ? { settings: JSON.parse(readFileSync(settingsFile, 'utf8')) } : {},
};
