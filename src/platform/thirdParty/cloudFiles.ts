import { getDownloadURL, getStorage, ref } from '@react-native-firebase/storage';

/** Download address of a file in the cloud storage. */
export const getDownloadAddress = (reference: string): Promise<string> =>
  getDownloadURL(ref(getStorage(), reference));
