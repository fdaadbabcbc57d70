import { type ImageSourcePropType, StyleSheet, View } from 'react-native';
import { IconBadge } from '@/ui/blocks/IconBadge';
import { maxTitleFontScale } from '@/ui/text/maxFontScale';
import { Text } from '@/ui/text/Text';
import { colors, greyText } from '@/ui/theme';

interface Props {
  values: readonly { text: string; icon?: ImageSourcePropType }[];
}

/** List of texts, each with an icon. */
export const IconTextList = ({ values }: Props) => (
  <View style={styles.list}>
    {values.map(({ text, icon }) => (
      <View key={text} style={styles.row}>
        {icon && <IconBadge icon={icon} iconSize={22} size={32} style={styles.badge} />}
        <Text maxFontSizeMultiplier={maxTitleFontScale} style={styles.text}>
          {text}
        </Text>
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  list: { rowGap: 12 },
  row: { flexDirection: 'row', alignItems: 'center', columnGap: 12 },
  badge: { backgroundColor: colors.yellow },
  text: { ...greyText, flex: 1 },
});
