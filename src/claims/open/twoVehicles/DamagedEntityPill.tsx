import { StyleSheet, View } from 'react-native';
import { useFieldTextStyles } from '@/ui/inputs/fieldTextStyles';
import { maxTitleFontScale } from '@/ui/text/maxFontScale';
import { Text } from '@/ui/text/Text';
import { colors } from '@/ui/theme';

export const DamagedEntityPill = ({ text, color }: { text: string; color: string }) => (
  <View style={[styles.pill, { borderColor: color }]}>
    <Text maxFontSizeMultiplier={maxTitleFontScale} style={[useFieldTextStyles().value, styles.text]}>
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
  text: { textAlign: 'center' },
});
