import { pickByCompany, type TextByCompany } from './pickByCompany';

/** Settings of a phone build, from the environment variable EXPO_PUBLIC_SETTINGS (JSON) at build time. */
const names = [
  'storagePassphrase',
  'mapsUrl',
  'mapsKey',
  'reviewUsers',
  'eventsUrl',
  'eventsToken',
  /**
   * Identifies the company at the call centre. A build for both companies has a text for each, as in
   * `{ "1": "0001", "3": "0003" }`.
   */
  'callCentreClient',
] as const;

export type Settings = Record<Exclude<(typeof names)[number], 'callCentreClient'>, string> & {
  callCentreClient: TextByCompany;
};

const built: Partial<Settings> = JSON.parse(process.env.EXPO_PUBLIC_SETTINGS || '{}');
const missing = names.filter((name) => !pickByCompany(built[name]));

if (missing.length > 0) {
  throw new Error(`This build lacks settings: EXPO_PUBLIC_SETTINGS had no ${missing.join(', ')}.`);
}

export const settings = built as Settings;
