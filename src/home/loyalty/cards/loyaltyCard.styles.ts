import { StyleSheet } from 'react-native';
import { colors, fonts } from '@/ui/theme';

export const styles = StyleSheet.create({
  large: { color: colors.white, fontFamily: fonts.bold, fontSize: fonts.h2Size, lineHeight: 34 },
  text: { color: colors.white, fontFamily: fonts.regular, fontSize: fonts.h5Size },
  bold: { fontFamily: fonts.bold },
});
