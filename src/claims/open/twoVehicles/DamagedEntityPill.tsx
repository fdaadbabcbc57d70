import { StyleSheet, View } from 'react-native';
import { largestTitle } from '@/ui/text/growth';
import { Text } from '@/ui/text/Text';
import { colors, fonts } from '@/ui/theme';

/** Names one of the two columns of circumstances. */
export const DamagedEntityPill = ({ text, color }: { text: string; color: string }) => (
  <View style={[styles.pill, { borderColor: color }]}>
    <Text maxFontSizeMultiplier={largestTitle} style={styles.text}>
      {text}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  pill: {
    flex: 1,
    minHeight: 52,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 8,
    borderWidth: 2,
    borderRadius: 26,
    backgroundColor: colors.white,
  },
  text: { color: colors.ultraDarkGray, fontFamily: fonts.bold, fontSize: fonts.h5Size, textAlign: 'center' },
});
