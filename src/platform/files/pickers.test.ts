import { mockDevice } from '../testing';
import * as files from './files';
import type * as Phone from './pickers';

const mockFile = jest.fn();
jest.mock('expo-file-system', () => ({
  File: class {
    static pickFileAsync() {
      return { result: mockFile() };
    }
    size = 4_000_000;
    type = 'image/webp';
  },
}));
jest.mock('./files');
const mockPhoto = jest.fn();
const mockCamera = jest.fn();
jest.mock('expo-image-picker', () => ({
  UIImagePickerPreferredAssetRepresentationMode: {},
  requestCameraPermissionsAsync: async () => ({ granted: false }),
  launchCameraAsync: () => mockCamera(),
  launchImageLibraryAsync: async () => ({ assets: [mockPhoto()] }),
}));
const mockDocument = jest.fn();
jest.mock('expo-document-picker', () => ({ getDocumentAsync: async () => ({ assets: [mockDocument()] }) }));

const { deleteFile, saveTemporary } = jest.mocked(files);
const { browseFiles, choosePhoto, takePhoto } = jest.requireActual<typeof Phone>('./pickers.ts');

jest.useFakeTimers();
afterEach(() => jest.runAllTimersAsync());

const size = 4_000_000;

test.each([
  ['android', 'content://drive/1', null, '/cache/1', 0],
  ['ios', 'file:///tmp/Inbox/Ricetta', 'application/octet-stream', 'file:///cache/1', 1],
] as const)(
  'on %s a picked file is copied, and only copies are deleted',
  async (os, uri, mimeType, copy, deletions) => {
    mockDevice({ os });
    mockDocument.mockReturnValue({ uri, name: 'Ricetta', mimeType, size: null });
    saveTemporary.mockResolvedValue('file:///cache/1');
    expect(await browseFiles()).toEqual([{ uri: copy, name: 'Ricetta', type: '', size }]);
    expect(saveTemporary).toHaveBeenLastCalledWith(uri, expect.stringMatching(/^\d+$/));
    expect(deleteFile).toHaveBeenCalledTimes(deletions);
  },
);

test("the copy that an iPhone's picker makes is deleted even if the app can't copy it", async () => {
  mockDevice({ os: 'ios' });
  mockDocument.mockReturnValue({ uri: 'file:///tmp/Inbox/Referto.pdf' });
  saveTemporary.mockRejectedValue(new Error('No space left'));
  await expect(browseFiles()).rejects.toThrow();
  expect(deleteFile).toHaveBeenLastCalledWith('file:///tmp/Inbox/Referto.pdf');
});

const copied = { uri: 'file:///cache/1', name: 'Ricetta rossa.pdf', type: 'application/pdf', size };

test.each([
  ['picks', { uri: 'file:///tmp/Inbox/1.pdf', name: copied.name, type: copied.type }, [copied]],
  ['cancels', null, undefined],
])(
  'after the files were swiped away while they opened, an iPhone %s in another picker',
  async (_, file, picked) => {
    mockDevice({ os: 'ios' });
    mockDocument.mockImplementationOnce(() => {
      throw Object.assign(new Error(), { code: 'ERR_PICKING_IN_PROGRESS' });
    });
    mockFile.mockReturnValue(file);
    saveTemporary.mockResolvedValue(copied.uri);
    expect(await browseFiles()).toEqual(picked);
  },
);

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
