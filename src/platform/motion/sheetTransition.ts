import { useEffect, useEffectEvent, useState } from 'react';
import { Animated, useWindowDimensions } from 'react-native';

const DURATION = 250;

/**
 * Animates the opening and closing of a sheet and its backdrop. Render them while `isPresent` is true;
 * `onHidden` is called after closing.
 */
export const useSheetTransition = (isShown: boolean, onHidden?: () => void) => {
  const [progress] = useState(() => new Animated.Value(0));
  const [isPresent, setIsPresent] = useState(isShown);
  const { height } = useWindowDimensions();
  if (isShown && !isPresent) setIsPresent(true);

  const settle = useEffectEvent(() => {
    if (isShown) return;
    setIsPresent(false);
    onHidden?.();
  });

  useEffect(() => {
    if (!isPresent) return;
    const moving = Animated.timing(progress, {
      toValue: isShown ? 1 : 0,
      duration: DURATION,
      useNativeDriver: true,
    });
    moving.start(({ finished }) => finished && settle());
    return () => moving.stop();
  }, [isShown, isPresent, progress]);

  return {
    isPresent,
    fade: { opacity: progress },
    rise: {
      transform: [{ translateY: progress.interpolate({ inputRange: [0, 1], outputRange: [height, 0] }) }],
    },
  };
};
