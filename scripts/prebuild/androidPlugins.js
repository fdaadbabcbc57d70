const { mkdirSync, writeFileSync } = require('node:fs');
const path = require('node:path');
const { AndroidConfig, withAndroidManifest, withDangerousMod } = require('expo/config-plugins');
const withLightTheme = require('./androidTheme');

const withManifest = (change) => (config) =>
  withAndroidManifest(config, (edited) => {
    change(edited.modResults.manifest, AndroidConfig.Manifest.getMainActivityOrThrow(edited.modResults));
    return edited;
  });

/** Adds an element, or replaces that of an earlier `npx expo prebuild --no-clean`. */
const put = (parent, tag, { name, ...attributes }, content) => {
  const others = (parent[tag] ?? []).filter(({ $ }) => $['android:name'] !== name);
  const prefixed = Object.entries(attributes).map(([key, value]) => [`android:${key}`, value]);
  parent[tag] = [...others, { $: { 'android:name': name, ...Object.fromEntries(prefixed) }, ...content }];
};

const intentFilter = (action, category) => ({
  'intent-filter': [
    {
      action: [{ $: { 'android:name': action } }],
      ...(category && { category: [{ $: { 'android:name': category } }] }),
    },
  ],
});

/** All texts are Italian, so the screens aren't mirrored on phones in Arabic or Hebrew. */
const withoutMirroring = withManifest(({ application }) => {
  application[0].$['android:supportsRtl'] = 'false';
});

const optionalFeatures = [
  'bluetooth',
  'camera',
  'camera.autofocus',
  'location',
  'microphone',
  'screen.portrait',
  'wifi',
];

/**
 * The permissions and the fixed orientation imply these features. Google Play would hide the app from tablets
 * and Chromebooks that lack one of them.
 */
const withOptionalFeatures = withManifest((manifest) => {
  for (const feature of optionalFeatures) {
    put(manifest, 'uses-feature', { name: `android.hardware.${feature}`, required: 'false' });
  }
});

/** Android 8 to 11 need this permission for Bluetooth headphones in the video calls of web pages. */
const withHeadphones = withManifest((manifest) => {
  put(manifest, 'uses-permission', { name: 'android.permission.BLUETOOTH', maxSdkVersion: '30' });
});

/**
 * When a Bluetooth keyboard connects or falls asleep, Android would restart the activity, and lose the form
 * that is open.
 */
const withKeyboardChanges = withManifest((_, { $: activity }) => {
  const handled = new Set(activity['android:configChanges'].split('|')).add('navigation');
  activity['android:configChanges'] = [...handled].join('|');
});

const PERMISSION_RATIONALE = 'androidx.health.ACTION_SHOW_PERMISSIONS_RATIONALE';

/**
 * The question about the customer's steps links to the privacy policy, which an activity of the native shell
 * opens. The plugin of `react-native-health-connect` would open the app instead, which closes the question.
 */
const withPrivacyPolicy = withManifest(({ application: [application] }, mainActivity) => {
  // An older shell still has that plugin's filter.
  mainActivity['intent-filter'] = mainActivity['intent-filter'].filter(
    ({ action = [] }) => !action.some(({ $ }) => $['android:name'] === PERMISSION_RATIONALE),
  );
  const name = '.PrivacyPolicyActivity';
  put(
    application,
    'activity',
    { name, exported: 'true', theme: '@android:style/Theme.NoDisplay' },
    intentFilter(PERMISSION_RATIONALE),
  );
  // From Android 14 on.
  put(
    application,
    'activity-alias',
    {
      name: 'ViewPermissionUsageActivity',
      exported: 'true',
      permission: 'android.permission.START_VIEW_PERMISSION_USAGE',
      targetActivity: name,
    },
    intentFilter('android.intent.action.VIEW_PERMISSION_USAGE', 'android.intent.category.HEALTH_PERMISSIONS'),
  );
});

/** Each is copied separately: to exclude `root` isn't enough. */
const dataDomains = [
  'root',
  'file',
  'database',
  'sharedpref',
  'external',
  'device_root',
  'device_file',
  'device_database',
  'device_sharedpref',
];

const dataRules = `<?xml version="1.0" encoding="utf-8"?>
<data-extraction-rules>
  <device-transfer>
${dataDomains.map((domain) => `    <exclude domain="${domain}" />`).join('\n')}
  </device-transfer>
</data-extraction-rules>
`;

const withDataRules = withManifest(({ application }) => {
  application[0].$['android:dataExtractionRules'] = '@xml/data_extraction_rules';
});

/**
 * Android 12 and later would copy the app's data to a new phone. `allowBackup: false` only prevents copies in
 * the cloud.
 */
const withoutDataTransfer = (config) =>
  withDangerousMod(withDataRules(config), [
    'android',
    (edited) => {
      const folder = path.join(edited.modRequest.platformProjectRoot, 'app/src/main/res/xml');
      mkdirSync(folder, { recursive: true });
      writeFileSync(path.join(folder, 'data_extraction_rules.xml'), dataRules);
      return edited;
    },
  ]);

module.exports = [
  withoutMirroring,
  withoutDataTransfer,
  withOptionalFeatures,
  withHeadphones,
  withKeyboardChanges,
  withPrivacyPolicy,
  withLightTheme,
];
