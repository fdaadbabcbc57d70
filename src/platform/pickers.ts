import { getDocumentAsync } from 'expo-document-picker';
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
import { composeUri } from './composeUri';

/** The picker's own copy of what was chosen. */
export interface PickedFile {
  uri: string;
  name?: string;
  type?: string;
  size?: number;
}

/** Nothing when the customer left the picker. */
export type Picked = PickedFile[] | undefined;

/** JPEG, and small enough to be sent where the camera's own picture isn't. */
const photo: ImagePickerOptions = {
  mediaTypes: ['images'],
  quality: 0.8,
  preferredAssetRepresentationMode: UIImagePickerPreferredAssetRepresentationMode.Compatible,
};

const readPhotos = ({ assets }: ImagePickerResult): Picked =>
  assets?.map(({ uri, fileName, mimeType, fileSize }) => ({
    uri: composeUri(uri),
    name: fileName ?? undefined,
    type: mimeType,
    size: fileSize,
  }));

export const takePhoto = async () => {
  await requestCameraPermissionsAsync();
  return readPhotos(await launchCameraAsync(photo));
};

export const choosePhoto = async () => readPhotos(await launchImageLibraryAsync(photo));

export const browseFiles = async (): Promise<Picked> => {
  const { assets } = await getDocumentAsync();
  return assets?.map(({ uri, name, mimeType, size }) => ({
    uri: composeUri(uri),
    name,
    type: mimeType,
    size,
  }));
};

/** Whether the phone lets the app at its camera or its pictures; nobody is asked. */
export const isAllowed = async (source: 'camera' | 'images') => {
  const getPermissions = source === 'camera' ? getCameraPermissionsAsync : getMediaLibraryPermissionsAsync;
  return (await getPermissions()).granted;
};
