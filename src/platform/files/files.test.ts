import { File } from 'expo-file-system';
import type * as Phone from './files';

const mockDisk = new Map<string, string>();
const mockFolders = new Set<string>();

jest.mock('expo-file-system', () => {
  class File {
    uri: string;
    constructor(...parts: (string | Directory)[]) {
      this.uri = parts.map((part) => (typeof part === 'string' ? part : part.uri)).join('/');
      if (/[[\]|]/.test(this.uri)) throw new Error('Illegal character in path');
    }
    get exists() {
      return mockDisk.has(this.uri);
    }
    create = () => {
      if (!mockFolders.has(this.uri.replace(/\/[^/]*$/, ''))) throw new Error('There is no such directory');
      mockDisk.set(this.uri, '');
    };
    write = async (content: string) => {
      await null;
      mockDisk.set(this.uri, content);
    };
    delete = () => mockDisk.delete(this.uri);
    static createDownloadTask = (url: string, target: File) => ({
      downloadAsync: async () => {
        mockDisk.set(target.uri, 'half of it');
        // `java.net.URI` rejects these characters.
        if (/[\s"<>[\]\\^`{|}]|%(?![\da-f]{2})/i.test(url)) throw new Error('Illegal character');
        if (url.includes('broken')) throw new Error('The connection is lost');
      },
    });
  }
  class Directory {
    uri: string;
    constructor(...parts: string[]) {
      this.uri = parts.join('/');
    }
    create = () => mockFolders.add(this.uri);
    delete = () => {
      const held = [...mockDisk.keys()].filter((file) => file.startsWith(`${this.uri}/`));
      if (held.length === 0) throw new Error('There is no such directory');
      held.forEach((file) => mockDisk.delete(file));
    };
  }
  return { Directory, File, Paths: { cache: 'file:///cache' } };
});

beforeEach(() => [mockDisk, mockFolders].forEach((saved) => saved.clear()));

const { deleteCopies, saveTemporary } = jest.requireActual<typeof Phone>('./files.ts');

test('an interrupted download leaves no file on the phone', async () => {
  await expect(saveTemporary('https://a.it/broken', 'polizza.pdf')).rejects.toThrow('lost');
  expect(mockDisk.size).toBe(0);
});

test('a document is downloaded with any characters in its address and name', async () => {
  const download = jest.spyOn(File, 'createDownloadTask');
  const uri = await saveTemporary(
    'https://a.it/Set [1] 5%.pdf?a=2026%2F1&b={"c":"\\^`|"}',
    'Set informativo [1].pdf',
  );
  expect(download.mock.calls[0][0]).toBe(
    'https://a.it/Set%20%5B1%5D%205%25.pdf?a=2026%2F1&b=%7B%22c%22:%22%5C%5E%60%7C%22%7D',
  );
  expect(uri).toMatch(/\/Set informativo _1_\.pdf$/);
});

test('data addresses are written to files unchanged, also two of the same name at once', async () => {
  const contents = ['QQ==', 'Qg=='];
  const save = (content: string) => saveTemporary(`data:application/pdf;base64,${content}`, 'polizza.pdf');
  const uris = await Promise.all(contents.map(save));
  expect(uris.map((uri) => mockDisk.get(uri))).toEqual(contents);
});

test('only copies of documents are deleted', () => {
  const kept = 'file:///cache/http/1';
  const left = ['ImagePicker/1.jpg', 'outbox/polizza.pdf', 'opened/polizza.pdf'].map(
    (path) => `file:///cache/${path}`,
  );
  [kept, ...left].forEach((file) => mockDisk.set(file, ''));
  deleteCopies();
  expect([...mockDisk.keys()]).toEqual([kept]);
});
