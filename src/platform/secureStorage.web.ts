import { preview } from './preview';
import type { CredentialPair, SecureStorage } from './secureStorage';
import { showAlert } from './window/alert';

export type { Biometry, CredentialPair, SecureStorage } from './secureStorage';

const STORE = 'credentials';
const PAIR = 'pair';

interface Sealed {
  /** Not extractable: scripts can use the key, but not read it. */
  key: CryptoKey;
  iv: Uint8Array<ArrayBuffer>;
  text: ArrayBuffer;
}

const settled = <Result>(request: IDBRequest<Result>) =>
  new Promise<Result>((resolve, reject) => {
    request.onsuccess = () => resolve(request.result);
    request.onerror = () => reject(request.error);
  });

const open = async () => {
  const opening = indexedDB.open('secureStorage');
  opening.onupgradeneeded = () => opening.result.createObjectStore(STORE);
  const database = await settled(opening);
  return database.transaction(STORE, 'readwrite').objectStore(STORE);
};

const authenticate = () =>
  new Promise<void>((resolve, reject) =>
    showAlert('Autenticati per accedere.', undefined, [
      { text: 'Annulla', style: 'cancel', onPress: () => reject(new Error('Authentication cancelled')) },
      { text: 'Conferma', onPress: () => resolve() },
    ]),
  );

/** Simulates the phone's biometric check. The credentials are stored encrypted. */
export const secureStorage: SecureStorage = {
  setGenericPassword: async (username, password) => {
    const key = await crypto.subtle.generateKey({ name: 'AES-GCM', length: 256 }, false, [
      'encrypt',
      'decrypt',
    ]);
    const iv = crypto.getRandomValues(new Uint8Array(12));
    const pair = new TextEncoder().encode(JSON.stringify({ username, password }));
    const text = await crypto.subtle.encrypt({ name: 'AES-GCM', iv }, key, pair);
    await settled((await open()).put({ key, iv, text } satisfies Sealed, PAIR));
  },
  getGenericPassword: async () => {
    await authenticate();
    const sealed: Sealed | undefined = await settled((await open()).get(PAIR));
    if (!sealed) throw new Error('No credentials found');
    const pair = await crypto.subtle.decrypt({ name: 'AES-GCM', iv: sealed.iv }, sealed.key, sealed.text);
    return JSON.parse(new TextDecoder().decode(pair)) as CredentialPair;
  },
  resetGenericPassword: async () => {
    await settled((await open()).delete(PAIR));
  },
  getSupportedBiometryType: async () => preview.biometry.type,
};
