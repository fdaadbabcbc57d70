import type * as Phone from './pickers';
import { poseAs } from './testing';

jest.mock('expo-file-system', () => ({ File: jest.fn(() => ({ size: 4_000_000, type: 'image/jpeg' })) }));
jest.mock('expo-image-picker', () => ({
  UIImagePickerPreferredAssetRepresentationMode: {},
  launchImageLibraryAsync: async () => ({
    assets: [{ uri: 'file:///cache/1.jpeg', fileName: null, mimeType: 'image/heic', fileSize: 12_000_000 }],
  }),
}));
jest.mock('expo-document-picker', () => ({
  getDocumentAsync: async () => ({
    assets: [{ uri: 'file:///cache/1.eml', name: 'Denuncia.eml', mimeType: null, size: null }],
  }),
}));

const { browseFiles, choosePhoto } = jest.requireActual<typeof Phone>('./pickers.ts');

test.each([
  ['android', '/cache/1'],
  ['ios', 'file:///cache/1'],
] as const)('on %s the copy tells what the picker does not, or tells of the original', async (os, path) => {
  poseAs({ os });
  const size = 4_000_000;
  expect(await choosePhoto()).toEqual([{ uri: `${path}.jpeg`, name: '', type: 'image/jpeg', size }]);
  expect(await browseFiles()).toEqual([{ uri: `${path}.eml`, name: 'Denuncia.eml', type: '', size }]);
});
