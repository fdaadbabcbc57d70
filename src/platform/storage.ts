import AsyncStorage from '@react-native-async-storage/async-storage';

/** Storage of texts on the device. */
export interface KeyValueStorage {
  getItem: (key: string) => Promise<string | null>;
  setItem: (key: string, text: string) => Promise<void>;
  removeItem: (key: string) => Promise<void>;
}

export const storage: KeyValueStorage = AsyncStorage;
