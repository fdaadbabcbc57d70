import { Children, createContext, use } from 'react';
import { StyleSheet, Text as ToolkitText, type TextProps } from 'react-native';
import { hint, pressKeys } from '@/platform/input/pressable';
import { Announcement } from '@/ui/accessibility/Announcement';
import { maxFontScale } from './maxFontScale';
import { useTextStyle } from './useTextStyle';

/** In a row, browsers would let a long word push its siblings out. */
const { breakable } = StyleSheet.create({ breakable: { minWidth: 0 } });

/**
 * Maximum font scale of texts without `maxFontSizeMultiplier`. Nested texts inherit it from the text around
 * them.
 */
export const MaxFontScaleContext = createContext<number>(maxFontScale);

export const Text = ({
  style,
  maxFontSizeMultiplier,
  allowFontScaling = true,
  accessibilityHint,
  onPress,
  accessibilityRole = onPress && 'link',
  ...props
}: TextProps) => {
  const inherited = use(MaxFontScaleContext);
  const maxScale = allowFontScaling ? (maxFontSizeMultiplier ?? inherited) : 1;

  return (
    <MaxFontScaleContext value={maxScale}>
      <ToolkitText
        {...props}
        {...(accessibilityHint && hint(accessibilityHint))}
        {...(onPress && pressKeys(onPress))}
        accessibilityRole={accessibilityRole}
        allowFontScaling={allowFontScaling}
        maxFontSizeMultiplier={maxScale}
        onPress={onPress}
        style={useTextStyle([breakable, style], maxScale)}
      />
      {props.accessibilityLiveRegion && <Announcement text={Children.toArray(props.children).join('')} />}
    </MaxFontScaleContext>
  );
};
