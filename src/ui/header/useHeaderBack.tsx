import { HeaderBackButton } from '@react-navigation/elements';
import { useFocusEffect, useNavigation } from '@react-navigation/native';
import type { StackNavigationOptions } from '@react-navigation/stack';
import { useCallback, useEffect, useEffectEvent } from 'react';
import { useBackHandler } from '@/core/navigation/useBackHandler';
import { onHardwareBack } from '@/platform/hardwareBack';

const stay = () => true;

/** The phone's back button does nothing while the screen waits for an answer. */
export const useStay = (isWaiting: boolean) =>
  useFocusEffect(useCallback(() => (isWaiting ? onHardwareBack(stay) : undefined), [isWaiting]));

/** Whoever goes back goes a way of the screen's own; nobody does while the screen waits for an answer. */
export const useHeaderBack = (goBack: () => void, isWaiting = false) => {
  const navigation = useNavigation<{ setOptions: (options: StackNavigationOptions) => void }>();
  const back = () => {
    if (!isWaiting) goBack();
  };
  const press = useEffectEvent(back);
  useBackHandler(back);

  useEffect(() => {
    navigation.setOptions({
      gestureEnabled: isWaiting ? false : undefined,
      headerLeft: (props) => !isWaiting && <HeaderBackButton {...props} onPress={() => press()} />,
    });
  }, [isWaiting, navigation]);
};
