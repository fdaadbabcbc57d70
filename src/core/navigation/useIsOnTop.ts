import { NavigationContext, type NavigationProp, type ParamListBase } from '@react-navigation/native';
import { use, useSyncExternalStore } from 'react';

type Navigation = NavigationProp<ParamListBase>;

/** Where two screens open at once, only the stacks around this one may tell that it is covered. */
const withParents = (navigation?: Navigation): Navigation[] =>
  navigation ? [navigation, ...withParents(navigation.getParent())] : [];

/** Whether no other screen covers the one that this is drawn in. */
export const useIsOnTop = () => {
  const navigation = use(NavigationContext);

  return useSyncExternalStore(
    (notify) => {
      const ends = withParents(navigation).flatMap((place) => [
        place.addListener('focus', notify),
        place.addListener('blur', notify),
      ]);
      return () => ends.forEach((end) => end());
    },
    () => navigation?.isFocused() ?? true,
  );
};
