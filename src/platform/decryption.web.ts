import { bytesToUtf8, hexToBytes } from '@noble/ciphers/utils';

/** The text in base 64, key and initialisation vector in hexadecimal digits. */
export const decryptText = async (text: string, key: string, iv: string) => {
  // This cipher's tables cost a tenth of the start; only a demo needs them.
  const { cbc } = await import('@noble/ciphers/aes');
  const encrypted = Uint8Array.from(atob(text), (byte) => byte.charCodeAt(0));
  return bytesToUtf8(cbc(hexToBytes(key), hexToBytes(iv)).decrypt(encrypted));
};
