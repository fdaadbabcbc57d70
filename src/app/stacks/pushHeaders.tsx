import { HeaderTitle } from '@react-navigation/elements';
import type { StackNavigationOptions } from '@react-navigation/stack';
import { StyleSheet } from 'react-native';
import { FocusedHeading } from '@/ui/accessibility/FocusedHeading';
import { Gradient } from '@/ui/layout/Gradient';
import { colors, fonts } from '@/ui/theme';
import {
  fullScreen,
  getGreyHeader,
  getLoginHeader,
  getPlainHeader,
  getTintedHeader,
  StackHeaderBackground,
} from './headers';
import { getModalNormalOptions, modal } from './modalOptions';
import type { HeaderLook } from './routes';

type Colors = readonly [string, string, string];

const getGradientHeader = (gradient: Colors): StackNavigationOptions => ({
  ...getTintedHeader(colors.white),
  headerTitleStyle: { fontFamily: fonts.bold, fontSize: fonts.h4Size },
  headerBackground: () => <Gradient colors={gradient} style={StyleSheet.absoluteFill} />,
});

export const getHeaders = (isTablet: boolean): Record<HeaderLook, StackNavigationOptions> => ({
  none: { headerShown: false },
  plain: getPlainHeader(),
  grey: getGreyHeader(),
  login: getLoginHeader(),
  gradient: getGradientHeader(colors.BLUE_GRADIENT),
  searchServices: {
    ...getGradientHeader(colors.BLUE_GRADIENT),
    title: 'Cerca servizi',
    headerTitle: (props) => (
      <FocusedHeading>
        <HeaderTitle {...props} role="none" />
      </FocusedHeading>
    ),
  },
  quotation: getGradientHeader(colors.BLUE_CORVENA_GRADIENT),
  insurance: { ...getPlainHeader(), headerTransparent: true },
  emailRecovery: { ...getPlainHeader(), headerBackTitle: 'indietro' },
  booking: {
    ...getTintedHeader(colors.white),
    headerBackground: () => <StackHeaderBackground color={colors.chart1} />,
  },
  bookingHistory: getTintedHeader(colors.blue_web),
  questionnaireSummary: {
    ...getPlainHeader(),
    cardStyle: { ...fullScreen.cardStyle, backgroundColor: colors.lighterWhite },
  },
  modal: { ...modal, ...getModalNormalOptions(isTablet) },
});
