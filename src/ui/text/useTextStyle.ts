import type { StyleProp, TextStyle } from 'react-native';
import { scaleText } from '@/platform/accessibility/textScale';
import { useFontsReady } from '@/platform/fonts';

const systemFont = { fontFamily: undefined };

export const useTextStyle = (style: StyleProp<TextStyle>, maxScale: number): StyleProp<TextStyle> =>
  useFontsReady() ? scaleText(style, maxScale) : [style, systemFont];
