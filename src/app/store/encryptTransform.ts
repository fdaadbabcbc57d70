import { xchacha20poly1305 } from '@noble/ciphers/chacha';
import { bytesToHex, bytesToUtf8, concatBytes, hexToBytes, utf8ToBytes } from '@noble/ciphers/utils';
import { createTransform } from 'redux-persist';
import { random } from '@/core/random';

const KEY_LENGTH = 32;
const NONCE_LENGTH = 24;

/** A nonce must be unique, not secret. */
const createNonce = () => Uint8Array.from({ length: NONCE_LENGTH }, () => Math.floor(random.next() * 256));

/**
 * Encrypts each persisted field. If a field can't be decrypted this throws, and its slice starts with the
 * initial state.
 */
export const createEncryptTransform = (passphrase: string) => {
  const key = new Uint8Array(KEY_LENGTH);
  key.set(utf8ToBytes(passphrase).subarray(0, KEY_LENGTH));

  const seal = (text: string) => {
    const nonce = createNonce();
    return bytesToHex(concatBytes(nonce, xchacha20poly1305(key, nonce).encrypt(utf8ToBytes(text))));
  };

  const open = (sealed: string) => {
    const bytes = hexToBytes(sealed);
    const [nonce, content] = [bytes.subarray(0, NONCE_LENGTH), bytes.subarray(NONCE_LENGTH)];
    return bytesToUtf8(xchacha20poly1305(key, nonce).decrypt(content));
  };

  return createTransform<unknown, string>(
    // Also called for undefined fields, which are left out afterwards.
    (field) => seal(JSON.stringify(field ?? null)),
    (sealed) => JSON.parse(open(sealed)),
  );
};
