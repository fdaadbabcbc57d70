import { NativeModules } from 'react-native';

interface Aes {
  decrypt: (text: string, key: string, iv: string, algorithm: string) => Promise<string>;
}

const aes: Aes = NativeModules.Aes;

/** Decrypts a text that was encrypted with AES in CBC mode and a key of 256 bits. */
export const decryptText = (text: string, key: string, iv: string) =>
  aes.decrypt(text, key, iv, 'aes-256-cbc');
