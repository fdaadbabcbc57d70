import { gcmsiv } from '@noble/ciphers/aes';
import { bytesToHex, bytesToUtf8, hexToBytes, utf8ToBytes } from '@noble/ciphers/utils';
import { createTransform } from 'redux-persist';

const KEY_LENGTH = 32;
/** This cipher keeps its strength when a nonce repeats, so that no secure source of chance is needed. */
const NONCE = new Uint8Array(12);

/** Encrypts each stored field. One that can't be read back throws, and its slice begins anew. */
export const createSealedTransform = (passphrase: string) => {
  const key = new Uint8Array(KEY_LENGTH);
  key.set(utf8ToBytes(passphrase).subarray(0, KEY_LENGTH));

  return createTransform<unknown, string>(
    // A field without a value comes here too, and is left out afterwards.
    (field) => bytesToHex(gcmsiv(key, NONCE).encrypt(utf8ToBytes(JSON.stringify(field ?? null)))),
    (sealed) => JSON.parse(bytesToUtf8(gcmsiv(key, NONCE).decrypt(hexToBytes(sealed)))),
  );
};
