import { StyleSheet, type TextStyle } from 'react-native';
import { device } from '@/platform/device';
import { maxFontScale } from '@/ui/text/maxFontScale';
import { colors, fonts } from '@/ui/theme';

/** A placeholder grows less than what is typed over it, and leaves the field as high. */
const line = 24 * Math.min(device.fontScale, maxFontScale);

const UNDER_UNIT = 96;

export const styles = StyleSheet.create({
  optional: { color: colors.bk4, fontFamily: fonts.light },
  line: { flexDirection: 'row', alignItems: 'center' },
  text: { minWidth: 0, minHeight: line, padding: 0 },
  filling: { flex: 1 },
  empty: { fontFamily: fonts.regular },
  /** The unit stands right after the text, over the end of the field: an empty field is still wide enough to touch. */
  hugging: {
    flexShrink: 1,
    paddingRight: UNDER_UNIT,
    marginRight: -UNDER_UNIT,
    fieldSizing: 'content',
  } as TextStyle,
  area: { textAlignVertical: 'top' },
  appended: { marginLeft: 4 },
  error: {
    marginTop: 4,
    marginHorizontal: 16,
    color: colors.danger,
    fontFamily: fonts.regular,
    fontSize: fonts.defaultSize,
  },
});
