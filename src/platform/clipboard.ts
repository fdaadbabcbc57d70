import { setStringAsync } from 'expo-clipboard';
import { useSyncExternalStore } from 'react';
import { createSignal } from './signal';

let copied: string | undefined;
const { tell, listen } = createSignal();

/** What the app itself copied last: reading the clipboard would make the phone warn its owner. */
export const useCopiedText = () => useSyncExternalStore(listen, () => copied);

export const copyText = async (text: string) => {
  await setStringAsync(text);
  copied = text;
  tell();
};
