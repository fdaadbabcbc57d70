import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, type ViewStyle } from 'react-native';

const DURATION = 250;

/** The browser moves by itself, without the script. */
const motion = (from: ViewStyle, to: ViewStyle) =>
  ({
    animationKeyframes: { from, to },
    animationDuration: `${DURATION}ms`,
    animationTimingFunction: 'ease-out',
    animationFillMode: 'both',
  }) as ViewStyle;

const [clear, opaque] = [0, 1].map((opacity): ViewStyle => ({ opacity }));
const [below, risen] = ['100%', '0%'].map((y): ViewStyle => ({ transform: `translateY(${y})` }));

const styles = StyleSheet.create({
  fadeIn: motion(clear, opaque),
  fadeOut: motion(opaque, clear),
  rise: motion(below, risen),
  sink: motion(risen, below),
});

export const useReveal = (isShown: boolean, onHidden?: () => void) => {
  const [isPresent, setIsPresent] = useState(isShown);
  if (isShown && !isPresent) setIsPresent(true);

  const settle = useEffectEvent(() => {
    setIsPresent(false);
    onHidden?.();
  });

  useEffect(() => {
    if (isShown || !isPresent) return;
    const timer = setTimeout(() => settle(), DURATION);
    return () => clearTimeout(timer);
  }, [isShown, isPresent]);

  return {
    isPresent,
    fade: isShown ? styles.fadeIn : styles.fadeOut,
    rise: isShown ? styles.rise : styles.sink,
  };
};
