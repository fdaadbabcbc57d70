import { StyleSheet, type TextStyle } from 'react-native';
import { device } from '@/platform/device';
import { maxFontScale } from '@/ui/text/maxFontScale';
import { colors, fonts } from '@/ui/theme';

/**
 * Typed text scales more than a placeholder. This minimum height keeps the field from growing on the first
 * letter.
 */
const line = 24 * Math.min(device.fontScale, maxFontScale);

const UNDER_UNIT = 96;

export const styles = StyleSheet.create({
  optional: { color: colors.bk4, fontFamily: fonts.light },
  line: { flexDirection: 'row', alignItems: 'center' },
  text: { minWidth: 0, minHeight: line, padding: 0 },
  filling: { flex: 1 },
  empty: { fontFamily: fonts.regular },
  /**
   * The unit follows the text directly and overlaps the end of the input, so that an empty input is still
   * wide enough to tap.
   */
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
