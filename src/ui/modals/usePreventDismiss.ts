import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { useDisableHardwareBack } from '@/ui/header/headerBack';

/** Disables Android's back button and the iPhones' swipe on this screen, but not the header's arrow. */
export const usePreventDismiss = () => {
  const navigation = useNavigation();
  useDisableHardwareBack(true);
  useEffect(() => void navigation.setOptions({ gestureEnabled: false }), [navigation]);
};
