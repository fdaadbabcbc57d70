import { NativeModules } from 'react-native';

interface Aes {
  decrypt: (text: string, key: string, iv: string, algorithm: string) => Promise<string>;
}

const aes: Aes = NativeModules.Aes;

/** Decrypts AES-256 in CBC mode. */
export const decryptText = (text: string, key: string, iv: string) =>
  aes.decrypt(text, key, iv, 'aes-256-cbc');
