import { useState } from 'react';
import {
  type StyleProp,
  StyleSheet,
  type TextLayoutEventData,
  type TextProps,
  type TextStyle,
} from 'react-native';

/** How much of a word had room on a line of its own; 1 where no word is broken. */
const readFit = ({ lines }: TextLayoutEventData) => {
  const broken = lines.findIndex(({ text }, index) => index < lines.length - 1 && /[^\s/-]$/.test(text));
  if (broken < 0) return 1;
  const rest = lines.slice(broken).map(({ text }) => text);
  const [word] = rest.join('').split(/\s/, 1);
  return rest[0].length / word.length;
};

/**
 * Makes a title smaller where it has no room. The phone itself does so for one that takes too many lines,
 * but only after it has broken the words.
 */
export const useFittingText = (style: StyleProp<TextStyle>): TextProps => {
  const [scale, setScale] = useState(1);
  const { fontSize = 0 } = StyleSheet.flatten(style);

  return {
    adjustsFontSizeToFit: true,
    onTextLayout: ({ nativeEvent }) => setScale(scale * readFit(nativeEvent)),
    style: [style, { fontSize: fontSize * scale }],
  };
};
