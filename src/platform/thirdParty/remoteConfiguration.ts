import {
  activate,
  fetchAndActivate,
  fetchConfig,
  getAll,
  getRemoteConfig,
} from '@react-native-firebase/remote-config';

const ONE_HOUR = 3_600_000;

export interface RemoteConfiguration {
  /** Resolves to whether new values were activated. */
  fetchAndActivate: (defaults: Record<string, string | number>) => Promise<boolean>;
  /** Fetches new values, which `readAll` activates. */
  fetch: () => Promise<void>;
  /**
   * The values of the last fetch as texts, with defaults for those it lacks. Empty before the first fetch.
   * Doesn't use the network.
   */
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
    // `ensureInitialized` would fetch on Android, and block all native calls meanwhile.
    await activate(service);
    const values = Object.entries(getAll(service));
    // The phone keeps the defaults of earlier starts, even if no fetch has ever succeeded.
    if (!values.some(([, value]) => value.getSource() === 'remote')) return {};
    return Object.fromEntries(values.map(([key, value]) => [key, value.asString()]));
  },
};
