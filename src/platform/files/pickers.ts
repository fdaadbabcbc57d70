import { type DocumentPickerAsset, getDocumentAsync } from 'expo-document-picker';
import { File } from 'expo-file-system';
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
import { device } from '../device';
import { deleteFile, saveTemporary } from './files';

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
 * An iPhone's picker returns its result before it has closed. Another one can't open until then, and would
 * never return a result.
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

type Original = Pick<DocumentPickerAsset, 'uri' | 'name' | 'mimeType'>;

/** The type that iPhones report for a file without an ending. */
const UNKNOWN_TYPE = 'application/octet-stream';

/** The copy gets a name of its own: the file's name or address could contain a path. */
const copyDocument = async ({ uri, name, mimeType }: Original) => {
  try {
    const copy = await saveTemporary(uri, `${Date.now()}`);
    return readCopy(copy, name, mimeType === UNKNOWN_TYPE ? '' : mimeType);
  } finally {
    // On iPhones, `uri` is a copy, too. On Android, it is the customer's original.
    if (device.os === 'ios') await deleteFile(uri);
  }
};

const isPickerLost = (error: unknown) =>
  device.os === 'ios' && (error as { code?: unknown }).code === 'ERR_PICKING_IN_PROGRESS';

/**
 * On iPhones, `getDocumentAsync` never resolves if its picker was swiped away while it opened, and then
 * rejects all further calls. `File` has a picker of its own.
 */
const pickDocuments = async (): Promise<Original[] | null> => {
  try {
    // If Android's picker made the copy, it would freeze the app while a cloud drive sends the file.
    return (await getDocumentAsync({ copyToCacheDirectory: false })).assets;
  } catch (error) {
    if (!isPickerLost(error)) throw error;
    const { result } = await File.pickFileAsync();
    return result && [{ uri: result.uri, name: result.name, mimeType: result.type }];
  }
};

export const browseFiles = async (): Promise<Picked> => {
  const documents = await openPicker(pickDocuments);
  return documents ? Promise.all(documents.map(copyDocument)) : undefined;
};

/** Up to Android 9, taking photos also requires access to the storage. */
const needsStorage = () => device.os === 'android' && Number(device.osVersion) < 29;

/** Whether the app may take photos. It doesn't ask the customer. */
export const isCameraAllowed = async () =>
  (await getCameraPermissionsAsync()).granted &&
  (!needsStorage() || (await getMediaLibraryPermissionsAsync(true)).granted);
