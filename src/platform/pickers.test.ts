import type * as Phone from './pickers';
import { mockDevice } from './testing';

jest.mock('expo-file-system', () => {
  class Entry {
    uri: string;
    size = 4_000_000;
    type = 'image/webp';
    extension = '.eml';
    constructor(...parts: unknown[]) {
      this.uri = parts.join('/');
    }
    create = () => {};
    moveSync = ({ uri }: Entry) => (this.uri = uri);
    toString = () => this.uri;
  }
  return { Directory: Entry, File: Entry, Paths: { cache: 'file:///cache' } };
});
const mockPhoto = jest.fn();
const mockCamera = jest.fn();
jest.mock('expo-image-picker', () => ({
  UIImagePickerPreferredAssetRepresentationMode: {},
  requestCameraPermissionsAsync: async () => ({ granted: false }),
  launchCameraAsync: () => mockCamera(),
  launchImageLibraryAsync: async () => ({ assets: [mockPhoto()] }),
}));
jest.mock('expo-document-picker', () => ({
  getDocumentAsync: async ({ copyToCacheDirectory = true }) => ({
    assets: [
      {
        uri: copyToCacheDirectory ? 'file:///cache/DocumentPicker/1.eml' : 'file:///tmp/Inbox/Denuncia.eml',
        name: 'Denuncia.eml',
        mimeType: null,
        size: null,
      },
    ],
  }),
}));

const { browseFiles, choosePhoto, takePhoto } = jest.requireActual<typeof Phone>('./pickers.ts');

jest.useFakeTimers();
afterEach(() => jest.runAllTimersAsync());

const size = 4_000_000;

test.each([
  ['android', /^\/cache\/DocumentPicker\/1.eml$/],
  ['ios', /^file:\/\/\/cache\/DocumentPicker\/\d+.eml$/],
] as const)('on %s a file is copied once, and missing details are read from the copy', async (os, uri) => {
  mockDevice({ os });
  expect(await browseFiles()).toEqual([
    { uri: expect.stringMatching(uri), name: 'Denuncia.eml', type: '', size },
  ]);
});

test.each([
  ['android', '1.jpeg', 'IMG_1.heic', 'IMG_1.jpg', 'image/jpeg'],
  ['android', '1.webp', 'Foto 2.5.webp', 'Foto 2.5.jpg', 'image/jpeg'],
  ['android', '1.png', 'Schermata', 'Schermata.png', 'image/png'],
  ['ios', '1.webp', 'IMG_1.webp', 'IMG_1.webp', 'image/webp'],
  ['ios', '1.webp', null, '', 'image/webp'],
] as const)('on %s the copy %s of the photo %s is %s', async (os, copy, fileName, name, type) => {
  mockDevice({ os });
  mockPhoto.mockReturnValue({
    uri: `file:///cache/${copy}`,
    fileName,
    mimeType: 'image/heic',
    fileSize: 12_000_000,
  });
  expect(await choosePhoto()).toEqual([expect.objectContaining({ name, type, size })]);
});

test('a customer who denies the camera is asked once: opening it would make Android ask again', async () => {
  await expect(takePhoto()).rejects.toThrow();
  expect(mockCamera).not.toHaveBeenCalled();
});

test("an iPhone's picker opens when the last one has closed, which is after its result", async () => {
  mockDevice({ os: 'ios' });
  mockPhoto.mockReset().mockReturnValue({ uri: 'file:///cache/1.webp' });
  await choosePhoto();
  void choosePhoto();
  await jest.advanceTimersByTimeAsync(500);
  expect(mockPhoto).toHaveBeenCalledTimes(1);
  await jest.advanceTimersByTimeAsync(500);
  expect(mockPhoto).toHaveBeenCalledTimes(2);
});
