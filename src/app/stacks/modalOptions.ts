import {
  type StackCardStyleInterpolator,
  type StackNavigationOptions,
  TransitionPresets,
} from '@react-navigation/stack';
import { getMemoizedComponentStyles } from '@/core/styles/memoizedStyles';
import { device } from '@/platform/device';
import { getView } from '@/ui/theme';
import { fullScreen } from './headers';

const OVERLAY = 0.5;

/** A swipe closes a modal only if it begins above the title: further down, it scrolls the form. */
const ABOVE_TITLE = getView().paddingTop;

/** Slides up from the bottom. The screen below stays visible. */
export const modal = {
  ...fullScreen,
  ...TransitionPresets.ModalSlideFromBottomIOS,
  presentation: 'transparentModal',
  headerShown: false,
  gestureResponseDistance: ABOVE_TITLE,
} satisfies StackNavigationOptions;

const fadeIn: StackCardStyleInterpolator = ({ current: { progress } }) => ({
  cardStyle: {
    opacity: progress.interpolate({ inputRange: [0, 0.5, 0.9, 1], outputRange: [0, 0.25, 0.7, 1] }),
  },
  overlayStyle: {
    opacity: progress.interpolate({ inputRange: [0, 1], outputRange: [0, OVERLAY], extrapolate: 'clamp' }),
  },
});

const phone = {
  presentation: 'transparentModal',
  cardStyle: { ...fullScreen.cardStyle, backgroundColor: 'transparent' },
  cardOverlayEnabled: true,
  cardStyleInterpolator: fadeIn,
  gestureResponseDistance: ABOVE_TITLE,
} satisfies StackNavigationOptions;

const tabletMargins = () =>
  device.os === 'ios'
    ? { marginVertical: 120, marginHorizontal: 120 }
    : { marginVertical: 50, marginHorizontal: 60 };

/** Fades in over the dimmed screen. Tablets show an inset card. */
export const getModalFadeOptions = getMemoizedComponentStyles((isTablet: boolean): StackNavigationOptions => {
  if (!isTablet) return phone;
  const margins = tabletMargins();
  return {
    ...phone,
    headerShown: false,
    cardStyle: { ...phone.cardStyle, ...margins },
    gestureResponseDistance: margins.marginVertical + ABOVE_TITLE,
  };
});

/** Full screen with the navigator's animation on phones, the same inset card on tablets. */
export const getModalNormalOptions = getMemoizedComponentStyles(
  (isTablet: boolean): StackNavigationOptions => (isTablet ? getModalFadeOptions(isTablet) : {}),
);
