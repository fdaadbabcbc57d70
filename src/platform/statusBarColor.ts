import { useSyncExternalStore } from 'react';
import type { ColorValue } from 'react-native';
import { createEmitter } from './emitter';

const { emit, subscribe } = createEmitter();
let color: ColorValue | undefined;

export const setStatusBarColor = (next: ColorValue) => {
  color = next;
  emit();
};

/** Colour of the area behind Android's status bar, which the app itself renders. */
export const useStatusBarColor = () => useSyncExternalStore(subscribe, () => color);
