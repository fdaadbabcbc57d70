import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { onHardwareBack } from '@/platform/hardwareBack';

interface Options {
  onBackPress?: () => void;
  /** The back key does nothing but call `onBackPress`. */
  useOnlyWithOnBackPress?: boolean;
}

/** Hears the phone's back key as long as the screen is on top. */
export const useBackHandler = ({ onBackPress, useOnlyWithOnBackPress = false }: Options) => {
  const isOnTop = useIsFocused();

  const press = useEffectEvent(() => {
    onBackPress?.();
    return useOnlyWithOnBackPress && Boolean(onBackPress);
  });

  useEffect(() => (isOnTop ? onHardwareBack(() => press()) : undefined), [isOnTop]);
};
