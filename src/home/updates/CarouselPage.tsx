import { type ReactNode, useEffect, useState } from 'react';
import { View, type ViewProps } from 'react-native';
import { type SharedValue, useAnimatedReaction } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

interface Props extends Omit<ViewProps, 'children'> {
  index: number;
  /** Distance from the centre, in pages. */
  progress: SharedValue<number>;
  onShown: (index: number) => void;
  children: (isInView: boolean) => ReactNode;
}

/**
 * With one or two items the carousel renders copies of them. `isInView` is true only for the copy on screen.
 */
export const CarouselPage = ({ index, progress, onShown, children, ...view }: Props) => {
  const [isInView, setIsInView] = useState(false);

  useAnimatedReaction(
    () => Math.abs(progress.value) < 0.5,
    (isNear) => scheduleOnRN(setIsInView, isNear),
    [progress],
  );

  useEffect(() => {
    if (isInView) onShown(index);
  }, [index, isInView, onShown]);

  return <View {...view}>{children(isInView)}</View>;
};
