import { StyleSheet, type StyleProp, type TextProps, type TextStyle } from 'react-native';
import { colors, fonts } from '@/ui/theme';
import { Text } from './Text';

interface Props extends Pick<TextProps, 'style' | 'maxFontSizeMultiplier' | 'allowFontScaling'> {
  /** Parts between double asterisks are bold. */
  text: string;
  highlightedStyle?: StyleProp<TextStyle>;
}

export const HighlightedText = ({ text, style, highlightedStyle, ...growth }: Props) => (
  <Text style={[styles.text, style]} {...growth}>
    {text.split('**').map((run, index) => (
      <Text key={index} style={index % 2 === 1 && [styles.bold, highlightedStyle]} {...growth}>
        {run}
      </Text>
    ))}
  </Text>
);

const styles = StyleSheet.create({
  text: { color: colors.black, fontFamily: fonts.regular, fontSize: fonts.defaultSize },
  bold: { fontFamily: fonts.bold },
});
