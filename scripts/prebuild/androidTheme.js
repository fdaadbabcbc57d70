const { AndroidConfig, withAndroidStyles } = require('expo/config-plugins');

const appTheme = { name: 'AppTheme' };
const startTheme = { name: 'Theme.App.SplashScreen' };

/** The app is light, even while the phone is in dark mode. */
const themeItems = [
  { parent: appTheme, name: 'android:windowBackground', value: '@android:color/white' },
  // Otherwise Xiaomi's phones change the colours of the app.
  { parent: appTheme, name: 'android:forceDarkAllowed', value: 'false', targetApi: '29' },
  // The template's drawable shows the start image on white. The image alone would be stretched, on black.
  { parent: startTheme, name: 'android:windowBackground', value: '@drawable/ic_launcher_background' },
];

module.exports = (config) =>
  withAndroidStyles(config, (edited) => {
    for (const item of themeItems) {
      edited.modResults = AndroidConfig.Styles.assignStylesValue(edited.modResults, { add: true, ...item });
    }
    return edited;
  });
