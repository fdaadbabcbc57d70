import { StyleSheet } from 'react-native';
import { colors, fonts } from '@/ui/theme';

/** White alone is hard to read on the light middle of the gradients. */
const white = {
  color: colors.white,
  textShadowColor: 'rgba(0, 0, 0, 0.7)',
  textShadowOffset: { width: 0, height: 0 },
  textShadowRadius: 3,
} as const;

/** Of the cards with a gradient. */
export const gradientTexts = StyleSheet.create({
  title: { ...white, flexShrink: 1, fontFamily: fonts.bold, fontSize: fonts.h4Size },
  large: { ...white, fontFamily: fonts.bold, fontSize: fonts.h2Size, lineHeight: 34 },
  text: { ...white, fontFamily: fonts.regular, fontSize: fonts.h5Size },
  bold: { fontFamily: fonts.bold },
});
