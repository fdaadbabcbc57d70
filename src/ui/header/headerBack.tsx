import { HeaderBackButton } from '@react-navigation/elements';
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useEffectEvent } from 'react';
import { useBackHandler } from '@/core/navigation/useBackHandler';
import { useScreenOptions } from '@/core/navigation/useScreenOptions';
import { onHardwareBack } from '@/platform/input/hardwareBack';

const ignoreBack = () => true;

export const useDisableHardwareBack = (isWaiting: boolean) =>
  useFocusEffect(useCallback(() => (isWaiting ? onHardwareBack(ignoreBack) : undefined), [isWaiting]));

/** Only the header button calls `goBack`: the hardware button and the swipe just close the screen. */
export const useHeaderBackButton = (goBack: () => void, isWaiting = false) => {
  const setOptions = useScreenOptions();
  const press = useEffectEvent(goBack);

  useEffect(() => {
    setOptions({
      gestureEnabled: isWaiting ? false : undefined,
      headerLeft: (props) => !isWaiting && <HeaderBackButton {...props} onPress={() => press()} />,
    });
  }, [isWaiting, setOptions]);
};

/**
 * Overrides "back" for this screen: the header button, the hardware button and the swipe all call `goBack`.
 * While `isWaiting`, back is disabled.
 */
export const useBackHandlerWithHeader = (goBack: () => void, isWaiting = false) => {
  const back = () => {
    if (!isWaiting) goBack();
  };
  useBackHandler(back);
  useHeaderBackButton(back, isWaiting);
};
