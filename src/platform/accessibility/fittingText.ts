import { useState } from 'react';
import {
  type StyleProp,
  StyleSheet,
  type TextLayoutEvent,
  type TextProps,
  type TextStyle,
} from 'react-native';

/** The part of a broken word that fits on one line, from 0 to 1. It is 1 if no word is broken. */
const readFit = ({ lines }: TextLayoutEvent['nativeEvent']) => {
  const broken = lines.findIndex(({ text }, index) => index < lines.length - 1 && /[^\s/-]$/.test(text));
  if (broken < 0) return 1;
  const rest = lines.slice(broken).map(({ text }) => text);
  const [word] = rest.join('').split(/\s/, 1);
  return rest[0].length / word.length;
};

/**
 * Shrinks a title until no word is broken. `adjustsFontSizeToFit` only shrinks text with too many lines,
 * after breaking its words.
 */
export const useFittingText = (style: StyleProp<TextStyle>): TextProps => {
  const [scale, setScale] = useState(1);
  const fontSize = StyleSheet.flatten(style)?.fontSize ?? 0;

  return {
    adjustsFontSizeToFit: true,
    onTextLayout: ({ nativeEvent }) => setScale(scale * readFit(nativeEvent)),
    style: [style, { fontSize: fontSize * scale }],
  };
};
