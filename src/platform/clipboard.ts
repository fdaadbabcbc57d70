import { setStringAsync } from 'expo-clipboard';
import { useSyncExternalStore } from 'react';
import { createEmitter } from './emitter';

let copied: string | undefined;
const { emit, subscribe } = createEmitter();

/** What the app itself copied last: reading the clipboard would make the phone warn its owner. */
export const useCopiedText = () => useSyncExternalStore(subscribe, () => copied);

export const copyText = async (text: string) => {
  await setStringAsync(text);
  copied = text;
  emit();
};
