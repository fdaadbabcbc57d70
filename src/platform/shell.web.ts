import { preview } from './preview';
import type { Shell } from './shell';

const PREFIX = 'shell.';
/** Not deleted with the customer's own values. */
const DID_ASK = 'didAskAuthorize';

const ownKeys = () => Object.keys(localStorage).filter((key) => key.startsWith(PREFIX));

const cookies = () =>
  document.cookie
    .split('; ')
    .filter(Boolean)
    .map((cookie) => {
      const [name, ...value] = cookie.split('=');
      return [name, value.join('=')];
    });

export const shell: Shell = Object.assign(preview.shell, {
  configuration: preview.configuration,
  saveValues: async (key: string, text: string) => localStorage.setItem(PREFIX + key, text),
  getSavedValues: async (key: string) => {
    const text = localStorage.getItem(PREFIX + key);
    if (text === null) throw new Error(`Nothing is saved under "${key}".`);
    return text;
  },
  getDidAskAuthorize: async () => localStorage.getItem(DID_ASK) === 'true',
  setDidAskAuthorize: async (didAsk: boolean) => localStorage.setItem(DID_ASK, String(didAsk)),
  getTestFiles: async () => preview.testFiles,
  getAllCookies: async () => Object.fromEntries(cookies()),
  cleanUserPreferences: async () => ownKeys().forEach((key) => localStorage.removeItem(key)),
  deleteMedalliaDatabase: async () => {},
});
