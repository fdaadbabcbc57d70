import type { ReactElement } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';
import { useFluidLayout } from '@/ui/layout/FluidLayout';
import { largestTitle } from '@/ui/text/growth';
import { Text } from '@/ui/text/Text';
import { colors, fonts, greyText } from '@/ui/theme';

interface Props {
  /** Ready-made texts; they win over `texts`. */
  values?: readonly ReactElement[];
  texts?: readonly string[];
  /** Of the `texts`. */
  style?: StyleProp<TextStyle>;
}

export const NumberedList = ({ values, texts = [], style }: Props) => {
  const { isTabletDevice } = useFluidLayout();
  const size = isTabletDevice ? 44 : 32;

  const items =
    values ??
    texts.map((text) => (
      <Text key={text} maxFontSizeMultiplier={largestTitle} style={[greyText, style]}>
        {text}
      </Text>
    ));

  return (
    <View style={styles.list}>
      {items.map((item, index) => (
        <View key={index} style={styles.row}>
          <View style={[styles.badge, { width: size, height: size, borderRadius: size / 2 }]}>
            <Text maxFontSizeMultiplier={largestTitle} style={styles.number}>
              {index + 1}
            </Text>
          </View>
          <View style={[styles.item, { minHeight: size }]}>{item}</View>
        </View>
      ))}
    </View>
  );
};

const styles = StyleSheet.create({
  list: { rowGap: 16 },
  row: { flexDirection: 'row', columnGap: 16 },
  badge: { alignItems: 'center', justifyContent: 'center', backgroundColor: colors.yellow },
  number: { color: colors.white, fontFamily: fonts.bold, fontSize: fonts.h5Size },
  item: { flex: 1, justifyContent: 'center' },
});
