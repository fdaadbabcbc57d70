import { StyleSheet } from 'react-native';
import { whiteOnColor } from '@/ui/text/whiteOnColor';
import { fonts } from '@/ui/theme';

export const gradientTextStyles = StyleSheet.create({
  title: { ...whiteOnColor, flexShrink: 1, fontFamily: fonts.bold, fontSize: fonts.h4Size },
  large: { ...whiteOnColor, fontFamily: fonts.bold, fontSize: fonts.h2Size, lineHeight: 34 },
  text: { ...whiteOnColor, fontFamily: fonts.regular, fontSize: fonts.h5Size },
  bold: { fontFamily: fonts.bold },
});
