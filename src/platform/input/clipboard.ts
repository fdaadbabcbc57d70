import { setStringAsync } from 'expo-clipboard';
import { useSyncExternalStore } from 'react';
import { createEmitter } from '../emitter';

let copied: string | undefined;
const { emit, subscribe } = createEmitter();

/** The text last copied by the app itself: reading the clipboard would show a warning on the phone. */
export const useCopiedText = () => useSyncExternalStore(subscribe, () => copied);

export const copyText = async (text: string) => {
  await setStringAsync(text);
  copied = text;
  emit();
};
