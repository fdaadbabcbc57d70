import type { StyleProp, TextStyle } from 'react-native';
import { HighlightedText } from './HighlightedText';

interface Props {
  /** With a placeholder in square brackets, and runs between double asterisks that are bold. */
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
