import { StyleSheet, type TextProps } from 'react-native';
import { maxTitleFontScale } from '@/ui/text/maxFontScale';
import { FittingText } from '@/ui/text/FittingText';
import { colors, fonts } from '@/ui/theme';

export const ModalTitle = ({ style, ...props }: TextProps) => (
  <FittingText
    {...props}
    accessibilityRole="header"
    maxFontSizeMultiplier={maxTitleFontScale}
    style={[styles.title, style]}
  />
);

const styles = StyleSheet.create({
  title: {
    color: colors.blue_corvena,
    fontFamily: fonts.bold,
    fontSize: fonts.h2Size,
    lineHeight: 35,
    textAlign: 'center',
  },
});
