import { StyleSheet } from 'react-native';
import { colors, fonts } from '@/ui/theme';

export const styles = StyleSheet.create({
  optional: { color: colors.bk4, fontFamily: fonts.light },
  line: { flexDirection: 'row', alignItems: 'center' },
  text: { flex: 1, minWidth: 0, minHeight: 24, padding: 0, outlineWidth: 0 },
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
