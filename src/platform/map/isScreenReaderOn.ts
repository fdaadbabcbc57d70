import { createContext, useEffect, useState } from 'react';
import { AccessibilityInfo } from 'react-native';

/** For the markers: there may be hundreds, and they share the subscription of their map. */
export const IsScreenReaderOnContext = createContext(false);

export const useIsScreenReaderOn = () => {
  const [isOn, setIsOn] = useState(false);

  useEffect(() => {
    const subscription = AccessibilityInfo.addEventListener('screenReaderChanged', setIsOn);
    AccessibilityInfo.isScreenReaderEnabled().then(setIsOn, () => {});
    return () => subscription.remove();
  }, []);

  return isOn;
};
