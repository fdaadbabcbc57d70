import { cbc } from '@noble/ciphers/aes';
import { hexToBytes, utf8ToBytes } from '@noble/ciphers/utils';
import type { MockResponse } from '@/core/backend/testing';
import { preview } from '@/platform/preview';

/** Demo file with this content, encrypted as in the cloud. */
export const demoFile = (content: unknown): MockResponse => {
  const { key, iv } = preview.testFiles;
  const bytes = cbc(hexToBytes(key), hexToBytes(iv)).encrypt(utf8ToBytes(JSON.stringify(content)));
  return { data: Buffer.from(bytes).toString('base64') };
};
