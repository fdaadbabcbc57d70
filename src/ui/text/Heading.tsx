import type { TextProps } from 'react-native';
import { FocusedHeading } from '@/ui/accessibility/FocusedHeading';
import { maxTitleFontScale } from './maxFontScale';
import { Text } from './Text';

/** Title of the content below it; scales less than that with the system's font. */
export const Heading = (props: TextProps) => (
  <Text accessibilityRole="header" maxFontSizeMultiplier={maxTitleFontScale} {...props} />
);

/** Title of a screen, or of a page of a flow. Screen readers move to it. */
export const PageHeading = (props: TextProps) => (
  <FocusedHeading>
    <Heading {...props} accessibilityRole="none" />
  </FocusedHeading>
);
