import { Dimensions, StyleSheet } from 'react-native';
import { isNotch } from '@/core/configuration/native';
import { getMemoizedComponentStyles } from '@/core/styles/memoizedStyles';
import { colors } from './colors';
import { fonts } from './fonts';

export { colors, fonts };

/** Size of the window at start; for the current size use `useFluidLayout`. */
export const { width: screenWidth, height: screenHeight } = Dimensions.get('window');

const shadow = {
  shadowColor: colors.black,
  shadowOffset: { width: 0, height: 8 },
  shadowOpacity: 0.15,
  zIndex: 1000,
  elevation: 5,
} as const;

export const TAB_BAR_HEIGHT = isNotch() ? 83 : 63;

export const getView = getMemoizedComponentStyles((isTablet: boolean) => ({
  paddingTop: isNotch() ? 50 : 30,
  paddingCorner: isTablet ? 40 : 16,
  /** Bottom padding of tabs, whose end lies partly under the raised button of the tab bar. */
  paddingTab: 120 - TAB_BAR_HEIGHT,
  paddingBottom: isNotch() ? 22 : 10,
  spacingNotch: isNotch() ? 42 : 20,
  spacingSmall: 8,
  spacingNormal: 16,
  spacingBig: 24,
  spacingHigh: 32,
  spacingMax: 40,
  shadow: { ...shadow, shadowRadius: 7 },
  hitSlop: { top: 20, right: 20, bottom: 20, left: 20 },
}));

export const styles = StyleSheet.create({
  tabNavigator: {},
  tabBar: {
    height: TAB_BAR_HEIGHT,
    flexDirection: 'row',
    alignItems: 'flex-end',
    overflow: 'visible',
  },
  lockView: {
    position: 'absolute',
    left: 0,
    right: 0,
    top: -30,
    height: 100,
    backgroundColor: 'transparent',
  },
  shadow: { ...shadow, shadowRadius: 10 },
});

/** Secondary text, such as a description below a title. */
export const { greyText } = StyleSheet.create({
  greyText: { color: colors.bk6, fontFamily: fonts.regular, fontSize: fonts.h6Size },
});

/** Pressable words within a text. */
export const { linkText } = StyleSheet.create({
  linkText: { color: colors.blue_web, fontFamily: fonts.bold, textDecorationLine: 'underline' },
});
