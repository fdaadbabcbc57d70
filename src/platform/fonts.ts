import { TitilliumWeb_300Light } from '@expo-google-fonts/titillium-web/300Light';
import { TitilliumWeb_400Regular } from '@expo-google-fonts/titillium-web/400Regular';
import { TitilliumWeb_700Bold } from '@expo-google-fonts/titillium-web/700Bold';
import { loadAsync } from 'expo-font';
import { useSyncExternalStore } from 'react';
import { createEmitter } from './emitter';

let ready = false;
const { emit, subscribe } = createEmitter();

const finish = () => {
  ready = true;
  emit();
};

loadAsync({
  'TitilliumWeb-Bold': TitilliumWeb_700Bold,
  'TitilliumWeb-Regular': TitilliumWeb_400Regular,
  'TitilliumWeb-Light': TitilliumWeb_300Light,
}).then(finish, () => {});

/** Texts use the system font until the app's own has loaded, so that no screen has to wait. */
export const useFontsReady = () => useSyncExternalStore(subscribe, () => ready);
