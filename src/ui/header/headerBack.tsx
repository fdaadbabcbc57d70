import { HeaderBackButton } from '@react-navigation/elements';
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useEffectEvent } from 'react';
import { useBackHandler } from '@/core/navigation/useBackHandler';
import { useScreenOptions } from '@/core/navigation/useScreenOptions';
import { onHardwareBack } from '@/platform/hardwareBack';

const stay = () => true;

/** The phone's back button does nothing while the screen waits for an answer. */
export const useDisableHardwareBack = (isWaiting: boolean) =>
  useFocusEffect(useCallback(() => (isWaiting ? onHardwareBack(stay) : undefined), [isWaiting]));

/** Only the header's arrow leads this way: the phone's button and a swipe just close the screen. */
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

/** Whoever goes back goes a way of the screen's own; nobody does while the screen waits for an answer. */
export const useBackHandlerWithHeader = (goBack: () => void, isWaiting = false) => {
  const back = () => {
    if (!isWaiting) goBack();
  };
  useBackHandler(back);
  useHeaderBackButton(back, isWaiting);
};
