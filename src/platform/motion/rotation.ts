import { useEffect, useState } from 'react';
import { Animated, Easing } from 'react-native';

/** Animates changes of the angle. There is no animation on mount. */
export const useRotation = (degrees: number, duration: number) => {
  const [angle] = useState(() => new Animated.Value(degrees));

  useEffect(() => {
    Animated.timing(angle, {
      toValue: degrees,
      duration,
      easing: Easing.ease,
      useNativeDriver: true,
    }).start();
  }, [angle, degrees, duration]);

  const rotate = angle.interpolate({ inputRange: [0, 360], outputRange: ['0deg', '360deg'] });
  return { transform: [{ rotate }] };
};
