import {
  ensureInitialized,
  fetchAndActivate,
  fetchConfig,
  getAll,
  getRemoteConfig,
} from '@react-native-firebase/remote-config';

const ONE_HOUR = 3_600_000;

export interface RemoteConfiguration {
  /** Resolves to whether new values were activated. */
  fetchAndActivate: (defaults: Record<string, string | number>) => Promise<boolean>;
  /** Fetches new values without activating them. */
  fetch: () => Promise<void>;
  /** All active values as texts, with defaults for those never activated. */
  readAll: () => Promise<Record<string, string>>;
}

export const remoteConfiguration: RemoteConfiguration = {
  fetchAndActivate: async (defaults) => {
    const service = getRemoteConfig();
    service.settings = { ...service.settings, minimumFetchIntervalMillis: ONE_HOUR };
    service.defaultConfig = defaults;
    return fetchAndActivate(service);
  },
  fetch: () => fetchConfig(getRemoteConfig()),
  readAll: async () => {
    const service = getRemoteConfig();
    await ensureInitialized(service);
    return Object.fromEntries(Object.entries(getAll(service)).map(([key, value]) => [key, value.asString()]));
  },
};
