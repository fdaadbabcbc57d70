import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { colors } from '@/ui/theme';

const pressedColors: Record<string, string> = {
  [colors.blue_web]: colors.bluePressed,
  [colors.yellow]: colors.yellowPressed,
  [colors.bk2]: colors.bk1,
  [colors.grayBorder]: colors.bk1,
  [colors.white]: colors.bk2,
};

/** Colour of the layer over a pressed button, chosen by its background colour. */
export const getPressedColor = (style?: StyleProp<ViewStyle>) => {
  const { backgroundColor } = StyleSheet.flatten(style) ?? {};
  if (!backgroundColor) return colors.yellowPressed;
  return pressedColors[String(backgroundColor)] ?? 'rgba(255,255,255,0.3)';
};
