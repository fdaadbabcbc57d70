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

/** A copy of what was chosen, which its receiver deletes; name and type are empty where nobody knows them. */
export interface PickedFile {
  uri: string;
  name: string;
  type: string;
  size: number;
}

/** Nothing when the customer left the picker. */
export type Picked = PickedFile[] | undefined;

/** JPEG, and small enough to be sent where the camera's own picture isn't. */
const photo: ImagePickerOptions = {
  mediaTypes: ['images'],
  quality: 0.8,
  preferredAssetRepresentationMode: UIImagePickerPreferredAssetRepresentationMode.Compatible,
};

const SCHEME = 'file://';

/** Android takes files by their paths, iOS by their addresses. */
const composeUri = (uri: string) => {
  if (device.os === 'android') return uri.replace(SCHEME, '');
  return uri.includes(SCHEME) ? uri : SCHEME + uri;
};

/** The pickers tell the size of the original, or none at all. */
const readCopy = (uri: string, name?: string | null, type?: string | null): PickedFile => ({
  uri: composeUri(uri),
  name: name ?? '',
  type: type ?? '',
  size: new File(uri).size,
});

/** Android copies photos as PNG or JPEG, but keeps the name and the type of the original. */
const readPhoto = ({ uri, fileName }: ImagePickerAsset) => {
  if (device.os === 'ios') return readCopy(uri, fileName, new File(uri).type);
  const [ending, type] = uri.endsWith('.png') ? ['.png', 'image/png'] : ['.jpg', 'image/jpeg'];
  return readCopy(uri, fileName?.replace(/(\.\w+)?$/, ending), type);
};

const readPhotos = ({ assets }: ImagePickerResult): Picked => assets?.map(readPhoto);

export const takePhoto = async () => {
  const { granted } = await requestCameraPermissionsAsync();
  if (!granted) throw new Error('The customer refuses the camera');
  return readPhotos(await launchCameraAsync(photo));
};

export const choosePhoto = async () => readPhotos(await launchImageLibraryAsync(photo));

/** iPhones make the copy themselves, in a folder whose name the app doesn't know. */
const moveCopy = (uri: string) => {
  const folder = new Directory(Paths.cache, copyFolders.documents);
  folder.create({ idempotent: true });
  const copy = new File(uri);
  copy.moveSync(new File(folder, `${Date.now()}${copy.extension}`));
  return copy.uri;
};

export const browseFiles = async (): Promise<Picked> => {
  const isIphone = device.os === 'ios';
  const { assets } = await getDocumentAsync({ copyToCacheDirectory: !isIphone });
  return assets?.map(({ uri, name, mimeType }) => readCopy(isIphone ? moveCopy(uri) : uri, name, mimeType));
};

/** Android 9 and older ask for the place where the camera puts its photos, too. */
const needsStorage = () => device.os === 'android' && Number(device.osVersion) < 29;

/** Whether the app may take photos. The customer isn't asked. */
export const isCameraAllowed = async () =>
  (await getCameraPermissionsAsync()).granted &&
  (!needsStorage() || (await getMediaLibraryPermissionsAsync(true)).granted);
