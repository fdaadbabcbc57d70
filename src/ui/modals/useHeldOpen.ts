import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { useStay } from '@/ui/header/useHeaderBack';

/** Neither the back button nor a swipe closes this modal. */
export const useHeldOpen = () => {
  const navigation = useNavigation();
  useStay(true);
  useEffect(() => void navigation.setOptions({ gestureEnabled: false }), [navigation]);
};
