import type { TextProps } from 'react-native';
import { maxTitleFontScale } from './maxFontScale';
import { Text } from './Text';

/** Title of the content below it; scales less than that with the system's font. */
export const Heading = (props: TextProps) => (
  <Text accessibilityRole="header" maxFontSizeMultiplier={maxTitleFontScale} {...props} />
);
