import type { TextProps } from 'react-native';
import { maxTitleFontScale } from './maxFontScale';
import { Text } from './Text';

/** Names what stands under it, and grows less than that. */
export const Heading = (props: TextProps) => (
  <Text accessibilityRole="header" maxFontSizeMultiplier={maxTitleFontScale} {...props} />
);
