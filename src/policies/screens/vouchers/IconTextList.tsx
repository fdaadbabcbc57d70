import { Image, type ImageSourcePropType, StyleSheet, View } from 'react-native';
import { largestTitle } from '@/ui/text/growth';
import { Text } from '@/ui/text/Text';
import { colors, greyText } from '@/ui/theme';

interface Props {
  values: readonly { text: string; icon?: ImageSourcePropType }[];
}

/** Texts one under the other, each after a picture of what it is about. */
export const IconTextList = ({ values }: Props) => (
  <View style={styles.list}>
    {values.map(({ text, icon }) => (
      <View key={text} style={styles.row}>
        {icon && (
          <View style={styles.badge}>
            <Image source={icon} style={styles.icon} />
          </View>
        )}
        <Text maxFontSizeMultiplier={largestTitle} style={styles.text}>
          {text}
        </Text>
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  list: { rowGap: 12 },
  row: { flexDirection: 'row', alignItems: 'center', columnGap: 12 },
  badge: {
    width: 32,
    height: 32,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 16,
    backgroundColor: colors.yellow,
  },
  icon: { width: 22, height: 22, resizeMode: 'contain', tintColor: colors.white },
  text: { ...greyText, flex: 1 },
});
