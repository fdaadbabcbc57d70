import { useEffect, useRef } from 'react';
import { View, type ViewInstance } from 'react-native';
import { useReducedMotion } from 'react-native-reanimated';
import type { AnimationProps } from './Animation';

const loadPlayer = async () => (await import('lottie-web/build/player/lottie_light')).default;

export const Animation = ({ source, style }: AnimationProps) => {
  const ref = useRef<ViewInstance>(null);
  const isStill = useReducedMotion();

  useEffect(() => {
    let stop: (() => void) | undefined;
    let isGone = false;

    const play = async () => {
      const player = await loadPlayer();
      if (isGone) return;
      const container = ref.current as unknown as HTMLElement;
      const playing = player.loadAnimation({ container, animationData: source, autoplay: !isStill });
      stop = () => playing.destroy();
    };
    // If the player can't be loaded, the animation stays empty.
    play().catch(() => {});

    return () => {
      isGone = true;
      stop?.();
    };
  }, [source, isStill]);

  return <View aria-hidden ref={ref} style={style} />;
};
