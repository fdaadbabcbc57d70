import { NavigationContext, type NavigationProp, type ParamListBase } from '@react-navigation/native';
import { use, useSyncExternalStore } from 'react';

type Navigation = NavigationProp<ParamListBase>;

/** If two screens open at once, only the parent navigators may report that this screen is covered. */
const withParents = (navigation?: Navigation): Navigation[] =>
  navigation ? [navigation, ...withParents(navigation.getParent())] : [];

/** Whether no other screen covers the current one. */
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
