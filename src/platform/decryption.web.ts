import { bytesToUtf8, hexToBytes } from '@noble/ciphers/utils';

/** `text` is in base64, `key` and `iv` are hexadecimal. */
export const decryptText = async (text: string, key: string, iv: string) => {
  // Lazy, as the cipher's tables would add a tenth to the startup time and only the demo needs them.
  const { cbc } = await import('@noble/ciphers/aes');
  const encrypted = Uint8Array.from(atob(text), (byte) => byte.charCodeAt(0));
  return bytesToUtf8(cbc(hexToBytes(key), hexToBytes(iv)).decrypt(encrypted));
};
