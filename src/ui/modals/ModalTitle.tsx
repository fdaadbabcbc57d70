import { StyleSheet, type TextProps } from 'react-native';
import { FocusedHeading } from '@/ui/accessibility/FocusedHeading';
import { maxTitleFontScale } from '@/ui/text/maxFontScale';
import { FittingText } from '@/ui/text/FittingText';
import { colors, fonts } from '@/ui/theme';

/** Title of a sheet. Phones move screen readers to a sheet by themselves, so the title needs no focus. */
export const SheetTitle = ({ style, ...props }: TextProps) => (
  <FittingText
    accessibilityRole="header"
    {...props}
    maxFontSizeMultiplier={maxTitleFontScale}
    style={[styles.title, style]}
  />
);

/** Title of a modal that is a screen of its own. Screen readers move to it. */
export const ModalTitle = (props: TextProps) => (
  <FocusedHeading>
    <SheetTitle {...props} accessibilityRole="none" />
  </FocusedHeading>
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
