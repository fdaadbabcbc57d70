import { getDownloadURL, getStorage, ref } from '@react-native-firebase/storage';

/** The address from which a file of the cloud storage can be fetched. */
export const getDownloadAddress = (reference: string): Promise<string> =>
  getDownloadURL(ref(getStorage(), reference));
