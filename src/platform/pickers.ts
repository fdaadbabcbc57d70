import { getDocumentAsync } from 'expo-document-picker';
import { Directory, File, Paths } from 'expo-file-system';
import {
  getCameraPermissionsAsync,
  getMediaLibraryPermissionsAsync,
  type ImagePickerAsset,
  type ImagePickerOptions,
  type ImagePickerResult,
  launchCameraAsync,
  launchImageLibraryAsync,
  requestCameraPermissionsAsync,
  UIImagePickerPreferredAssetRepresentationMode,
} from 'expo-image-picker';
import { copyFolders } from './copyFolders';
import { device } from './device';

/** A copy of the chosen file, to be deleted by the caller. Name and type are empty if unknown. */
export interface PickedFile {
  uri: string;
  name: string;
  type: string;
  size: number;
}

/** Undefined if the customer closed the picker. */
export type Picked = PickedFile[] | undefined;

/** JPEG at a reduced quality: the camera's original may be too large to send. */
const photo: ImagePickerOptions = {
  mediaTypes: ['images'],
  quality: 0.8,
  preferredAssetRepresentationMode: UIImagePickerPreferredAssetRepresentationMode.Compatible,
};

const SCHEME = 'file://';

/** Android needs the path, iOS the address with its scheme. */
const composeUri = (uri: string) => {
  if (device.os === 'android') return uri.replace(SCHEME, '');
  return uri.includes(SCHEME) ? uri : SCHEME + uri;
};

/** The size is read from the copy: pickers report that of the original, or none. */
const readCopy = (uri: string, name?: string | null, type?: string | null): PickedFile => ({
  uri: composeUri(uri),
  name: name ?? '',
  type: type ?? '',
  size: new File(uri).size,
});

/** Android copies photos as PNG or JPEG, but reports the name and type of the original. */
const readPhoto = ({ uri, fileName }: ImagePickerAsset) => {
  if (device.os === 'ios') return readCopy(uri, fileName, new File(uri).type);
  const [ending, type] = uri.endsWith('.png') ? ['.png', 'image/png'] : ['.jpg', 'image/jpeg'];
  return readCopy(uri, fileName?.replace(/(\.\w+)?$/, ending), type);
};

/** Longer than the animation of a picker that closes. */
const CLOSING_TIME = 1000;

let closing: Promise<unknown> = Promise.resolve();

/**
 * An iPhone's picker returns its result before it has closed. Another one can't open until then, and would never return
 * a result.
 */
const openPicker = async <Result>(launch: () => Promise<Result>) => {
  await closing;
  try {
    return await launch();
  } finally {
    if (device.os === 'ios') closing = new Promise((resolve) => setTimeout(resolve, CLOSING_TIME));
  }
};

const readPhotos = ({ assets }: ImagePickerResult): Picked => assets?.map(readPhoto);

export const takePhoto = async () => {
  const { granted } = await requestCameraPermissionsAsync();
  if (!granted) throw new Error('The customer refuses the camera');
  return readPhotos(await openPicker(() => launchCameraAsync(photo)));
};

export const choosePhoto = async () => readPhotos(await openPicker(() => launchImageLibraryAsync(photo)));

/** An iPhone makes the copy itself, in a folder whose name the app doesn't know. */
const moveCopy = (uri: string) => {
  const folder = new Directory(Paths.cache, copyFolders.documents);
  folder.create({ idempotent: true });
  const copy = new File(uri);
  copy.moveSync(new File(folder, `${Date.now()}${copy.extension}`));
  return copy.uri;
};

export const browseFiles = async (): Promise<Picked> => {
  const isIphone = device.os === 'ios';
  const { assets } = await openPicker(() => getDocumentAsync({ copyToCacheDirectory: !isIphone }));
  return assets?.map(({ uri, name, mimeType }) => readCopy(isIphone ? moveCopy(uri) : uri, name, mimeType));
};

/** Up to Android 9, taking photos also requires access to the storage. */
const needsStorage = () => device.os === 'android' && Number(device.osVersion) < 29;

/** Whether the app may take photos. It doesn't ask the customer. */
export const isCameraAllowed = async () =>
  (await getCameraPermissionsAsync()).granted &&
  (!needsStorage() || (await getMediaLibraryPermissionsAsync(true)).granted);
