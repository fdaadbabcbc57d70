import { useSyncExternalStore } from 'react';
import type { ColorValue } from 'react-native';
import { createSignal } from './signal';

const { tell, listen } = createSignal();
let color: ColorValue | undefined;

export const setStatusBarColor = (next: ColorValue) => {
  color = next;
  tell();
};

/** The colour of the strip behind Android's status bar, which the app itself renders. */
export const useStatusBarColor = () => useSyncExternalStore(listen, () => color);
