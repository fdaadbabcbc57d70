import { useEffect, useEffectEvent, useState } from 'react';
import { cssAnimation } from './cssAnimation';

const DURATION = 250;

const motion = (from: object, to: object) =>
  cssAnimation(
    { from, to },
    {
      animationDuration: `${DURATION}ms`,
      animationTimingFunction: 'ease-out',
      animationFillMode: 'both',
    },
  );

const [clear, opaque] = [0, 1].map((opacity) => ({ opacity }));
const [below, risen] = ['100%', '0%'].map((y) => ({ transform: `translateY(${y})` }));

const fadeIn = motion(clear, opaque);
const fadeOut = motion(opaque, clear);
const rise = motion(below, risen);
const sink = motion(risen, below);

export const useSheetTransition = (isShown: boolean, onHidden?: () => void) => {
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
    fade: isShown ? fadeIn : fadeOut,
    rise: isShown ? rise : sink,
  };
};
