import { StyleSheet } from 'react-native';
import { colors, fonts } from '@/ui/theme';

export const styles = StyleSheet.create({
  title: { color: colors.blue_corvena, fontFamily: fonts.bold, fontSize: fonts.h2Size },
  text: { color: colors.black, fontFamily: fonts.regular, fontSize: fonts.h6Size },
  saleButton: { backgroundColor: colors.blue_web },
});
