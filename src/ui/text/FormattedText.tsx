import type { StyleProp, TextStyle } from 'react-native';
import { HighlightedText } from './HighlightedText';

interface Props {
  /** Text with placeholders in square brackets and bold parts between double asterisks. */
  text: string;
  values: string[];
  style?: StyleProp<TextStyle>;
  boldStyle?: StyleProp<TextStyle>;
}

export const FormattedText = ({ text, values, style, boldStyle }: Props) => (
  <HighlightedText
    highlightedStyle={boldStyle}
    style={style}
    text={values.reduce((filled, value) => filled.replace(/\[[^\]]+\]/, () => value), text)}
  />
);
