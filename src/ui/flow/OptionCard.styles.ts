/*
 * Builds the styles of an option card in a phone and a tablet variant, picked by one boolean. The
 * `roundBtn` and `squareBtn` keys double as the values of the card's `btnType`, so renaming one
 * here breaks the lookup there. Texts and icon share the width left beside the mark 7 to 1.
 */
import { StyleSheet } from 'react-native';
import { getMemoizedComponentStyles } from '@/core/styles/memoizedStyles';
import { colors, fonts } from '@/ui/theme';

export const getStyles = getMemoizedComponentStyles((isTablet: boolean) => {
  // Side of the mark; `roundBtn` halves it, so a radius of 12 on a tablet or 8 on a phone yields a
  // full circle.
  const check = isTablet ? 24 : 16;
  return StyleSheet.create({
    card: {
      minHeight: 44,
      flexDirection: 'row',
      alignItems: 'center',
      columnGap: 16,
      padding: 16,
      borderWidth: 1,
      borderColor: colors.bk1,
      borderRadius: 8,
      backgroundColor: colors.white,
    },
    disabledCard: { borderColor: colors.grayBorder, backgroundColor: colors.bk3 },
    check: { width: check, height: check, overflow: 'hidden' },
    roundBtn: { borderRadius: check / 2 },
    squareBtn: { borderRadius: 3 },
    empty: { flex: 1, borderWidth: 1, borderColor: colors.bk1 },
    picture: { width: '100%', height: '100%', resizeMode: 'contain' },
    texts: { flex: 7 },
    title: {
      color: colors.ultraDarkGray,
      fontFamily: fonts.bold,
      fontSize: isTablet ? fonts.h3_5Size : fonts.h5Size,
    },
    description: {
      color: colors.bk6,
      fontFamily: fonts.regular,
      fontSize: isTablet ? fonts.h4Size : fonts.h6Size,
    },
    disabledText: { color: colors.bk1 },
    iconPlace: { flex: 1, alignItems: 'flex-end' },
    icon: { width: 32, height: 32, resizeMode: 'contain' },
  });
});
