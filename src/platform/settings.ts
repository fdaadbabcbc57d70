import Constants from 'expo-constants';

/** What each build brings with it; `APP_SETTINGS` names its JSON file while a phone build is made. */
const names = ['storagePassphrase', 'mapsUrl', 'mapsKey', 'reviewUsers', 'eventsUrl', 'eventsToken'] as const;

export type Settings = Record<(typeof names)[number], string>;

const built: Partial<Settings> = Constants.expoConfig?.extra?.settings ?? {};
const missing = names.filter((name) => !built[name]);

if (missing.length > 0) {
  throw new Error(
    `This build lacks the settings ${missing.join(', ')}: make it with APP_SETTINGS=<file>.json`,
  );
}

export const settings = built as Settings;
