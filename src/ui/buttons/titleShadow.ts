import { type StyleProp, StyleSheet, type TextStyle, type ViewStyle } from 'react-native';
import { whiteOnColor } from '@/ui/text/whiteOnColor';
import { colors } from '@/ui/theme';
import { styles } from './CustomButton.styles';

/** Text shadow that makes a white title readable on a yellow button; other buttons have enough contrast. */
export const getTitleShadow = (buttonStyle: StyleProp<ViewStyle>, textStyle?: StyleProp<TextStyle>) => {
  const button = StyleSheet.flatten([styles.body, buttonStyle]);
  const title = StyleSheet.flatten([styles.title, textStyle]);
  return button?.backgroundColor === colors.yellow && title?.color === colors.white && whiteOnColor;
};
