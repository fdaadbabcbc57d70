import type { RemoteConfiguration } from './remoteConfiguration';

const ACTIVE = 'remoteConfiguration';

let defaults: Record<string, string | number> = {};
let fetched: string | undefined;

const fetchValues = async () => {
  const response = await fetch('/preview/remote-config');
  if (!response.ok) throw new Error(`The remote configuration answers ${response.status}.`);
  fetched = await response.text();
};

const readActive = () => localStorage.getItem(ACTIVE) ?? '{}';

export const remoteConfiguration: RemoteConfiguration = {
  fetchAndActivate: async (given) => {
    defaults = given;
    await fetchValues();
    if (!fetched || fetched === readActive()) return false;
    localStorage.setItem(ACTIVE, fetched);
    return true;
  },
  fetch: fetchValues,
  readAll: async () =>
    Object.fromEntries(
      Object.entries({ ...defaults, ...JSON.parse(readActive()) }).map(([key, value]) => [
        key,
        String(value),
      ]),
    ),
};
