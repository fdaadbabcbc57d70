import type { ReactNode } from 'react';
import { ScrollView, type StyleProp, View, type ViewStyle } from 'react-native';

interface Props {
  data: unknown[];
  renderItem: (info: object) => ReactNode;
  style: StyleProp<ViewStyle>;
}

/** Renders its pages side by side. The package does so with worklets, which don't run in Jest. */
export const Carousel = ({ data, renderItem, style }: Props) => (
  <ScrollView horizontal style={style}>
    {data.map((item, index) => (
      <View key={index} style={style}>
        {renderItem({ item, index, animationValue: { value: 0 } })}
      </View>
    ))}
  </ScrollView>
);
