import { StyleSheet } from 'react-native';
import { colors, fonts } from '@/ui/theme';

const ICON = 24;

export const styles = StyleSheet.create({
  button: { backgroundColor: colors.bk2 },
  title: { color: colors.blue_web, textAlign: 'left' },
  disabledTitle: { color: colors.white },
  disabledIcon: { tintColor: colors.white },
  sheet: { backgroundColor: 'transparent', padding: 0, rowGap: 8 },
  choices: { borderRadius: 8, backgroundColor: colors.white },
  choice: { minHeight: 56, borderRadius: 8, backgroundColor: colors.white },
  underlined: {
    borderBottomColor: colors.bk1,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomLeftRadius: 0,
    borderBottomRightRadius: 0,
  },
  /** Same width as the icon on the right, so that the title is centred. */
  choiceTitle: { color: colors.black, fontFamily: fonts.regular, marginLeft: ICON, textAlign: 'center' },
  choiceIcon: { width: ICON, height: ICON, marginLeft: 0 },
  cancel: { minHeight: 56, borderRadius: 8, backgroundColor: colors.white },
  cancelTitle: { color: colors.blue_web },
  /** Inside the element: the sheet would clip a focus ring around it. */
  ring: { borderRadius: 8, outlineOffset: -2 },
});
