const androidPlugins = require('./scripts/prebuild/androidPlugins');

/** The same settings as the app's own, in `src/platform/settings.ts`. */
const { mapsKey } = JSON.parse(process.env.EXPO_PUBLIC_SETTINGS || '{}');

module.exports = {
  name: 'Corvena',
  slug: 'customer-app',
  scheme: 'cvn',
  version: '1.0.0',
  // Keeps phones upright. iPads turn anyway, and so do tablets with Android 16 or later.
  orientation: 'portrait',
  userInterfaceStyle: 'light',
  platforms: ['ios', 'android', 'web'],
  web: { bundler: 'metro', output: 'single', lang: 'it' },
  ios: {
    supportsTablet: true,
    infoPlist: {
      // The language of the phone's own camera, pickers and share sheet within the app.
      CFBundleDevelopmentRegion: 'it',
      NSFaceIDUsageDescription: 'Serve a riconoscerti quando accedi, senza che tu scriva la password.',
      NSMicrophoneUsageDescription:
        'Serve a parlare con operatori e medici in videochiamata e a registrare i video che alleghi.',
      NSPhotoLibraryAddUsageDescription: 'Serve a salvare tra le tue foto i documenti che apri.',
      // Lets the app change the text colour of the status bar.
      UIViewControllerBasedStatusBarAppearance: true,
      UIBackgroundModes: ['fetch'],
      BGTaskSchedulerPermittedIdentifiers: ['com.transistorsoft.fetch'],
    },
  },
  android: {
    // A backup would take what the app knows of the customer to other phones.
    allowBackup: false,
    blockedPermissions: ['android.permission.SYSTEM_ALERT_WINDOW'],
    permissions: [
      // Video calls in web pages. The camera's package adds `RECORD_AUDIO`.
      'android.permission.MODIFY_AUDIO_SETTINGS',
      'android.permission.health.READ_STEPS',
      'android.permission.health.READ_EXERCISE',
      'android.permission.health.READ_HEALTH_DATA_IN_BACKGROUND',
    ],
  },
  plugins: [
    ...androidPlugins,
    [
      '@kingstinct/react-native-healthkit',
      {
        NSHealthShareUsageDescription:
          'Serve a contare i passi e gli allenamenti che ti danno punti nel programma di benessere.',
        // The app asks neither for this nor for motion data. Apple wants both sentences because the packages could.
        NSHealthUpdateUsageDescription:
          "Serve a collegarsi a Salute: l'app legge i tuoi dati, ma non ne aggiunge.",
        background: false,
      },
    ],
    [
      'expo-camera',
      {
        cameraPermission:
          'Serve a leggere il codice della tua polizza, a fotografare i documenti da allegare e a farti vedere in videochiamata.',
      },
    ],
    ['expo-image-picker', { photosPermission: 'Serve ad allegare le tue foto alle richieste che invii.' }],
    [
      'expo-location',
      {
        locationWhenInUsePermission:
          'Serve a cercare officine, agenzie, strutture sanitarie e altri servizi vicino a te.',
        locationAlwaysAndWhenInUsePermission: false,
        locationAlwaysPermission: false,
        locationFullAccuracyPermission: false,
        motionUsagePermission:
          "Serve al componente che trova la tua posizione: l'app non legge i tuoi movimenti.",
      },
    ],
    ['react-native-maps', { androidGoogleMapsApiKey: mapsKey, iosGoogleMapsApiKey: mapsKey }],
  ],
  experiments: { reactCompiler: true },
  // The app has routes of its own: Expo's router would look for them in `src/app`.
  extra: { router: { root: 'unused' } },
};
