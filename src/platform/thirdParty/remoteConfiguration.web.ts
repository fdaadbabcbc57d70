import type { RemoteConfiguration } from './remoteConfiguration';

const ACTIVE = 'remoteConfiguration';
const FETCHED = 'fetchedRemoteConfiguration';

let defaults: Record<string, string | number> = {};

const fetchValues = async () => {
  const response = await fetch('/preview/remote-config');
  if (!response.ok) throw new Error(`The remote configuration responds with status ${response.status}.`);
  localStorage.setItem(FETCHED, await response.text());
};

const activate = () => {
  const fetched = localStorage.getItem(FETCHED);
  if (!fetched || fetched === localStorage.getItem(ACTIVE)) return false;
  localStorage.setItem(ACTIVE, fetched);
  return true;
};

export const remoteConfiguration: RemoteConfiguration = {
  fetchAndActivate: async (given) => {
    defaults = given;
    await fetchValues();
    return activate();
  },
  fetch: fetchValues,
  readAll: async () => {
    activate();
    const active = localStorage.getItem(ACTIVE);
    if (!active) return {};
    const values = { ...defaults, ...JSON.parse(active) };
    return Object.fromEntries(Object.entries(values).map(([key, value]) => [key, String(value)]));
  },
};
