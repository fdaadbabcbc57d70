import type { StyleProp, TextStyle } from 'react-native';
import { useFontsReady } from '@/platform/fonts';
import { scaleText } from '@/platform/textScale';

const systemFont = { fontFamily: undefined };

export const useTextStyle = (style: StyleProp<TextStyle>, most: number): StyleProp<TextStyle> =>
  useFontsReady() ? scaleText(style, most) : [style, systemFont];
