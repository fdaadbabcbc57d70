import { StyleSheet } from 'react-native';
import { colors, fonts, greyText } from '@/ui/theme';

export const styles = StyleSheet.create({
  section: { rowGap: 12, marginTop: 8 },
  heading: { color: colors.blue_corvena, fontFamily: fonts.bold, fontSize: fonts.h4Size },
  text: greyText,
  link: { color: colors.blue_web, fontFamily: fonts.bold },
  warning: { color: colors.bk6, fontFamily: fonts.regular, fontSize: fonts.defaultSize },
});
