import { StyleSheet } from 'react-native';
import { getMemoizedComponentStyles } from '@/core/styles/memoizedStyles';
import { colors, fonts, getView } from '@/ui/theme';

/** Triangle that points at the logo in the greeting above. */
const MARKER = { height: 10, width: 24 };

/** Touch area of the close button. */
const CLOSE = 54;

export const getStyles = getMemoizedComponentStyles(
  (isTablet: boolean, options?: { isFontScaling?: boolean }) => {
    const { paddingCorner, spacingSmall } = getView(isTablet);
    return StyleSheet.create({
      marker: {
        width: 0,
        marginLeft: (isTablet ? 55 : 29) - paddingCorner,
        borderBottomColor: colors.blue_corvena,
        borderBottomWidth: MARKER.height,
        borderLeftColor: 'transparent',
        borderLeftWidth: MARKER.width / 2,
        borderRightColor: 'transparent',
        borderRightWidth: MARKER.width / 2,
      },
      card: {
        justifyContent: 'center',
        overflow: 'hidden',
        height: isTablet ? 130 : 110,
        borderRadius: 8,
        backgroundColor: colors.blue_corvena,
      },
      notice: { flex: 1, flexDirection: 'row', paddingRight: CLOSE },
      stripe: {
        alignItems: 'center',
        justifyContent: 'center',
        width: 54,
        backgroundColor: colors.blue_web,
      },
      icon: { width: 30, height: 30, resizeMode: 'contain', tintColor: colors.white },
      texts: { flex: 1, justifyContent: 'center', paddingLeft: spacingSmall, rowGap: 2 },
      title: { color: colors.white, fontFamily: fonts.bold, fontSize: fonts.h5Size, lineHeight: 19 },
      /** Cuts off paragraphs that don't fit on the card. */
      body: { flexShrink: 1, overflow: 'hidden' },
      message: {
        color: colors.white,
        fontFamily: fonts.regular,
        fontSize: options?.isFontScaling ? fonts.smallerSize : fonts.defaultSize,
        lineHeight: 17,
      },
      /** Lies on the card, which opens the notification above and below it. */
      close: {
        position: 'absolute',
        right: 0,
        alignItems: 'center',
        justifyContent: 'center',
        width: CLOSE,
        height: CLOSE,
      },
      cross: { width: 14, height: 14, resizeMode: 'contain', tintColor: colors.white },
    });
  },
);
