import { getDocumentAsync } from 'expo-document-picker';
import { File } from 'expo-file-system';
import {
  getCameraPermissionsAsync,
  getMediaLibraryPermissionsAsync,
  type ImagePickerOptions,
  type ImagePickerResult,
  launchCameraAsync,
  launchImageLibraryAsync,
  requestCameraPermissionsAsync,
  UIImagePickerPreferredAssetRepresentationMode,
} from 'expo-image-picker';
import { device } from './device';

/** The picker's own copy of what was chosen; name and type are empty where nobody knows them. */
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

/** A copied photo may be of another format than its original. */
const readPhotos = ({ assets }: ImagePickerResult): Picked =>
  assets?.map(({ uri, fileName }) => readCopy(uri, fileName, new File(uri).type));

export const takePhoto = async () => {
  await requestCameraPermissionsAsync();
  return readPhotos(await launchCameraAsync(photo));
};

export const choosePhoto = async () => readPhotos(await launchImageLibraryAsync(photo));

export const browseFiles = async (): Promise<Picked> => {
  const { assets } = await getDocumentAsync();
  return assets?.map(({ uri, name, mimeType }) => readCopy(uri, name, mimeType));
};

/** Whether the phone lets the app at its camera or its pictures; nobody is asked. */
export const isAllowed = async (source: 'camera' | 'images') => {
  const getPermissions = source === 'camera' ? getCameraPermissionsAsync : getMediaLibraryPermissionsAsync;
  return (await getPermissions()).granted;
};
