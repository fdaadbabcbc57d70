import { cbc } from '@noble/ciphers/aes';
import { bytesToUtf8, hexToBytes } from '@noble/ciphers/utils';

/** The text in base 64, key and initialisation vector in hexadecimal digits. */
export const decryptText = async (text: string, key: string, iv: string) => {
  const encrypted = Uint8Array.from(atob(text), (byte) => byte.charCodeAt(0));
  return bytesToUtf8(cbc(hexToBytes(key), hexToBytes(iv)).decrypt(encrypted));
};
