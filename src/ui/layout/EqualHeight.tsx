import {
  createContext,
  type Dispatch,
  type PropsWithChildren,
  type SetStateAction,
  use,
  useEffect,
  useId,
  useState,
} from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';

type Heights = Record<string, number>;

const HeightsContext = createContext<[Heights, Dispatch<SetStateAction<Heights>>]>([{}, () => {}]);

/** Contains the cards whose `EqualHeight` parts get the height of the tallest one. */
export const EqualHeights = ({ children }: PropsWithChildren) => (
  <HeightsContext value={useState<Heights>({})}>{children}</HeightsContext>
);

/** Part of a card that is as high as the same part of the cards beside it. */
export const EqualHeight = ({ style, children }: PropsWithChildren<{ style?: StyleProp<ViewStyle> }>) => {
  const [heights, setHeights] = use(HeightsContext);
  const id = useId();

  useEffect(() => () => setHeights(({ [id]: _removed, ...others }) => others), [id, setHeights]);

  return (
    <View style={{ minHeight: Math.max(0, ...Object.values(heights)) }}>
      <View
        onLayout={({ nativeEvent: { layout } }) => setHeights((all) => ({ ...all, [id]: layout.height }))}
        style={style}
      >
        {children}
      </View>
    </View>
  );
};
