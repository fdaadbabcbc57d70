import { setStringAsync } from 'expo-clipboard';
import { useSyncExternalStore } from 'react';

let copied: string | undefined;
const readers = new Set<() => void>();

/** What the app itself copied last: reading the clipboard would make the phone warn its owner. */
export const useCopiedText = () =>
  useSyncExternalStore(
    (reader) => {
      readers.add(reader);
      return () => void readers.delete(reader);
    },
    () => copied,
  );

export const copyText = async (text: string) => {
  await setStringAsync(text);
  copied = text;
  readers.forEach((reader) => reader());
};
