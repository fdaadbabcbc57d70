import { StyleSheet } from 'react-native';
import { colors, fonts } from '@/ui/theme';

/** Styles shared by text inputs and picker fields. */
export const field = StyleSheet.create({
  box: {
    minHeight: 56,
    justifyContent: 'center',
    paddingHorizontal: 16,
    paddingVertical: 8,
    borderWidth: 1,
    borderRadius: 6,
    borderColor: colors.bk1,
    backgroundColor: colors.white,
  },
  focused: { borderColor: colors.blue_web },
  wrong: { borderColor: colors.danger },
  disabled: { borderColor: colors.grayBorder, backgroundColor: colors.bk3 },
  title: { color: colors.bk6, fontFamily: fonts.regular, fontSize: fonts.defaultSize },
  value: { color: colors.ultraDarkGray, fontFamily: fonts.bold, fontSize: fonts.h5Size },
  disabledValue: { color: colors.bk4 },
});
