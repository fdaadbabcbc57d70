import { type ParamListBase, useIsFocused, useNavigation, useRoute } from '@react-navigation/native';
import type { StackNavigationProp } from '@react-navigation/stack';
import { useEffect, useEffectEvent } from 'react';
import { onHardwareBack } from '@/platform/input/hardwareBack';
import { onNavigatorBack } from './onNavigatorBack';

/**
 * Replaces the default action of Android's back button, the swipe back and the header's arrow, which is to
 * close this screen.
 */
export const useBackHandler = (onBackPress?: () => void) => {
  const navigation = useNavigation<StackNavigationProp<ParamListBase>>();
  const { key } = useRoute();
  const isOnTop = useIsFocused();

  const press = useEffectEvent(() => {
    // Another screen may have opened above this one during the swipe.
    if (isOnTop) onBackPress?.();
    return Boolean(onBackPress);
  });

  useEffect(() => (isOnTop ? onHardwareBack(() => press()) : undefined), [isOnTop]);
  useEffect(() => onNavigatorBack(navigation, key, () => press()), [key, navigation]);
};
