import type { StackNavigationOptions } from '@react-navigation/stack';
import { StyleSheet, View } from 'react-native';
import { localeManager } from '@/core/texts/localeManager';
import { device } from '@/platform/device';
import { colors, fonts } from '@/ui/theme';

/** In browsers, a long page would otherwise grow beyond the window, which doesn't scroll. */
export const fullScreen = { cardStyle: { flex: 1, minHeight: 0 } } satisfies StackNavigationOptions;

export const StackHeaderBackground = ({ color = colors.bk3 }: { color?: string }) => (
  <View style={[StyleSheet.absoluteFill, { backgroundColor: color }]} />
);

/** Back button without a title. */
export const getPlainHeader = (): StackNavigationOptions => {
  const back = localeManager('common.buttons.back');
  return {
    title: '',
    headerBackTitle: back,
    // Without it, React Navigation shows the English "Back" when large fonts leave no room for the title.
    headerBackTruncatedTitle: back,
    headerBackAccessibilityLabel: back,
    headerBackButtonDisplayMode: device.os === 'ios' ? 'default' : 'minimal',
  };
};

export const getGreyHeader = (): StackNavigationOptions => ({
  ...getPlainHeader(),
  headerBackground: () => <StackHeaderBackground />,
});

export const getTintedHeader = (tint: string): StackNavigationOptions => ({
  ...getGreyHeader(),
  headerTintColor: tint,
  headerBackTitleStyle: { fontFamily: fonts.regular, fontSize: fonts.h6Size, color: tint },
});

export const getLoginHeader = () => getTintedHeader(colors.blue_web);
