import { useIsFocused, useNavigation, useRoute } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { onHardwareBack } from '@/platform/hardwareBack';

/**
 * Takes the place of closing this screen, whether the customer presses the phone's back button, swipes it away or
 * presses the navigator's own arrow. Without a handler they close it.
 */
export const useBackHandler = (onBackPress?: () => void) => {
  const navigation = useNavigation();
  const { key } = useRoute();
  const isOnTop = useIsFocused();

  const press = useEffectEvent(() => {
    // Something may have come over this screen while it was swiped.
    if (isOnTop) onBackPress?.();
    return Boolean(onBackPress);
  });

  useEffect(() => (isOnTop ? onHardwareBack(() => press()) : undefined), [isOnTop]);

  useEffect(
    () =>
      navigation.addListener('beforeRemove', (event) => {
        // Only the navigator itself pops a route by its key; the app goes back from it.
        const { type, source } = event.data.action;
        if (type === 'POP' && source === key && press()) event.preventDefault();
      }),
    [key, navigation],
  );
};
