import { StyleSheet } from 'react-native';
import { colors, fonts } from '@/ui/theme';

/** Shared by `SearchBar` and `SearchFieldButton`. */
export const styles = StyleSheet.create({
  box: {
    alignItems: 'center',
    backgroundColor: colors.white,
    borderColor: colors.bk1,
    borderRadius: 8,
    borderWidth: 1,
    flexDirection: 'row',
    minHeight: 46,
    paddingHorizontal: 12,
  },
  icon: { height: 20, marginRight: 12, resizeMode: 'contain', tintColor: colors.blue_web, width: 20 },
  text: {
    color: colors.black,
    flex: 1,
    fontFamily: fonts.regular,
    fontSize: fonts.h6Size,
    minWidth: 0,
    paddingVertical: 8,
  },
  placeholder: { color: colors.searchGray },
});
