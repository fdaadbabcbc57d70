import { useIsFocused, useNavigation, useRoute } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { onHardwareBack } from '@/platform/hardwareBack';

/**
 * Replaces the default action of Android's back button, the swipe back and the header's arrow, which is to
 * close this screen.
 */
export const useBackHandler = (onBackPress?: () => void) => {
  const navigation = useNavigation();
  const { key } = useRoute();
  const isOnTop = useIsFocused();

  const press = useEffectEvent(() => {
    // Another screen may have opened above this one during the swipe.
    if (isOnTop) onBackPress?.();
    return Boolean(onBackPress);
  });

  useEffect(() => (isOnTop ? onHardwareBack(() => press()) : undefined), [isOnTop]);

  useEffect(
    () =>
      navigation.addListener('beforeRemove', (event) => {
        // Only the navigator itself pops a route by its key, after a swipe or the arrow. The app uses
        // `goBack`.
        const { type, source } = event.data.action;
        if (type === 'POP' && source === key && press()) event.preventDefault();
      }),
    [key, navigation],
  );
};
