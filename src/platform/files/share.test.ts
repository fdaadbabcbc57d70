import { shareAsync } from 'expo-sharing';
import { mockDevice } from '../testing';
import type * as Phone from './share';

const mockFiles = new Set<string>();

jest.mock('expo-file-system', () => {
  class Path {
    uri: string;
    constructor(...parts: (string | Path)[]) {
      this.uri = parts.map((part) => (typeof part === 'string' ? part : part.uri)).join('/');
    }
    get name() {
      return this.uri.split('/').at(-1);
    }
    create = () => {};
    copy = async (target: Path) => mockFiles.add(target.uri);
    delete = () => mockFiles.forEach((file) => file.startsWith(`${this.uri}/`) && mockFiles.delete(file));
    exists = true;
  }
  return { Directory: Path, File: Path, Paths: { cache: 'file:///cache' } };
});
jest.mock('expo-sharing');

const { share } = jest.requireActual<typeof Phone>('./share.ts');

const document = { url: 'file:///cache/opened/polizza.pdf', name: 'polizza.pdf', type: 'application/pdf' };

test.each([
  ['android', { mimeType: 'application/pdf' }],
  ['ios', undefined],
] as const)('on %s, the shared copy stays until the next share', async (os, options) => {
  mockDevice({ os });
  const copy = 'file:///cache/outbox/polizza.pdf';
  await share(document);
  expect(shareAsync).toHaveBeenLastCalledWith(copy, options);
  expect([...mockFiles]).toEqual([copy]);
  await share({ ...document, url: 'file:///cache/opened/foto.png' });
  expect([...mockFiles]).toEqual(['file:///cache/outbox/foto.png']);
});
