import type { ReactElement } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { maxTitleFontScale } from '@/ui/text/maxFontScale';
import { Text } from '@/ui/text/Text';
import { greyText } from '@/ui/theme';

export interface Listed {
  /** Rendered instead of `texts`. */
  values?: readonly ReactElement[];
  texts?: readonly string[];
  /** Style of the `texts`. */
  style?: StyleProp<TextStyle>;
}

interface Props extends Listed {
  renderMarker: (index: number) => ReactElement;
  itemStyle?: StyleProp<ViewStyle>;
}

/** Texts below each other, each with a marker. */
export const MarkedList = ({ values, texts = [], style, renderMarker, itemStyle }: Props) => {
  const items =
    values ??
    texts.map((text) => (
      <Text key={text} maxFontSizeMultiplier={maxTitleFontScale} style={[greyText, style]}>
        {text}
      </Text>
    ));

  return (
    <View style={styles.list}>
      {items.map((item, index) => (
        <View key={index} style={styles.row}>
          {renderMarker(index)}
          <View style={[styles.item, itemStyle]}>{item}</View>
        </View>
      ))}
    </View>
  );
};

const styles = StyleSheet.create({
  list: { rowGap: 16 },
  row: { flexDirection: 'row', columnGap: 16 },
  item: { flex: 1 },
});
