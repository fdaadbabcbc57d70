import type { StyleProp, TextStyle } from 'react-native';
import { useFontsReady } from '@/platform/fonts';
import { scaleText } from '@/platform/textScale';

const systemFont = { fontFamily: undefined };

export const useTextStyle = (style: StyleProp<TextStyle>, maxScale: number): StyleProp<TextStyle> =>
  useFontsReady() ? scaleText(style, maxScale) : [style, systemFont];
