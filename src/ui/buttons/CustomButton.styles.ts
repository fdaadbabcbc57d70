import { StyleSheet } from 'react-native';
import { colors, fonts, greyText, screenHeight } from '@/ui/theme';

const radius = 6;

export const styles = StyleSheet.create({
  touchArea: { borderRadius: radius },
  body: {
    minHeight: 44,
    borderRadius: radius,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.yellow,
    paddingHorizontal: 16,
    paddingVertical: 8,
    overflow: 'hidden',
  },
  disabled: { backgroundColor: colors.bk1 },
  row: { flexDirection: 'row' },
  spread: { justifyContent: 'space-between' },
  pressed: StyleSheet.absoluteFill,
  texts: { flexShrink: 1, justifyContent: 'center' },
  fillingTexts: { flexGrow: 1 },
  title: { color: colors.white, fontFamily: fonts.bold, fontSize: fonts.h5Size },
  description: greyText,
  centred: { textAlign: 'center' },
  icon: { width: 16, height: 16, tintColor: colors.blue_web, resizeMode: 'contain' },
  leftIcon: { marginRight: 16 },
  rightIcon: { marginLeft: 8 },
  blade: {
    position: 'absolute',
    top: 0,
    left: 0,
    width: 200,
    height: screenHeight,
    tintColor: colors.ultraLightBlue,
  },
});
