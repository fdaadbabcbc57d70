import { NavigationContext } from '@react-navigation/native';
import { use, useSyncExternalStore } from 'react';

/** Whether no other screen covers the one that this is drawn in. */
export const useIsOnTop = () => {
  const navigation = use(NavigationContext);

  return useSyncExternalStore(
    (notify) => {
      const ends = [navigation?.addListener('focus', notify), navigation?.addListener('blur', notify)];
      return () => ends.forEach((end) => end?.());
    },
    () => navigation?.isFocused() ?? true,
  );
};
