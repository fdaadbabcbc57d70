import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { useDisableHardwareBack } from '@/ui/header/headerBack';

/** Disables the back button and the swipe on this modal. */
export const usePreventDismiss = () => {
  const navigation = useNavigation();
  useDisableHardwareBack(true);
  useEffect(() => void navigation.setOptions({ gestureEnabled: false }), [navigation]);
};
