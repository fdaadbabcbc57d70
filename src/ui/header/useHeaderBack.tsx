import { HeaderBackButton } from '@react-navigation/elements';
import { useFocusEffect, useNavigation } from '@react-navigation/native';
import type { StackNavigationOptions } from '@react-navigation/stack';
import { useCallback, useEffect, useEffectEvent } from 'react';
import { onHardwareBack } from '@/platform/hardwareBack';

const stay = () => true;

/** The phone's back button does nothing while the screen waits for an answer. */
export const useStay = (isWaiting: boolean) =>
  useFocusEffect(useCallback(() => (isWaiting ? onHardwareBack(stay) : undefined), [isWaiting]));

/** The header's back button goes a way of its own, and is gone while the screen waits for an answer. */
export const useHeaderBack = (goBack: () => void, isWaiting = false) => {
  const navigation = useNavigation<{ setOptions: (options: StackNavigationOptions) => void }>();
  const back = useEffectEvent(goBack);
  useStay(isWaiting);

  useEffect(() => {
    navigation.setOptions({
      gestureEnabled: !isWaiting,
      headerLeft: (props) => !isWaiting && <HeaderBackButton {...props} onPress={() => back()} />,
    });
  }, [isWaiting, navigation]);
};
