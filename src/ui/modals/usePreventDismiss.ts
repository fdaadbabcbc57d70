import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { useDisableHardwareBack } from '@/ui/header/headerBack';

/** Neither the back button nor a swipe closes this modal. */
export const usePreventDismiss = () => {
  const navigation = useNavigation();
  useDisableHardwareBack(true);
  useEffect(() => void navigation.setOptions({ gestureEnabled: false }), [navigation]);
};
