import { type StyleProp, StyleSheet, type TextStyle } from 'react-native';
import { device } from '../device';

/** Browsers have no system font scale, so the simulated phone's scale is applied here. */
export const scaleText = (style: StyleProp<TextStyle>, most: number): StyleProp<TextStyle> => {
  const scale = Math.min(device.fontScale, most);
  if (scale === 1) return style;

  const { fontSize, lineHeight } = StyleSheet.flatten(style) ?? {};
  return [
    style,
    fontSize !== undefined && { fontSize: fontSize * scale },
    lineHeight !== undefined && { lineHeight: lineHeight * scale },
  ];
};
