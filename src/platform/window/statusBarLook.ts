import { useSyncExternalStore } from 'react';
import type { ColorValue, StatusBarStyle } from 'react-native';
import { createEmitter } from '../emitter';

interface StatusBarLook {
  content?: StatusBarStyle;
  background?: ColorValue;
}

const { emit, subscribe } = createEmitter();
let look: StatusBarLook = {};

export const setStatusBarLook = (next: StatusBarLook) => {
  look = next;
  emit();
};

/** For the parts of the status bar's look that the app has to apply itself. */
export const useStatusBarLook = <Part extends keyof StatusBarLook>(part: Part): StatusBarLook[Part] =>
  useSyncExternalStore(subscribe, () => look[part]);
