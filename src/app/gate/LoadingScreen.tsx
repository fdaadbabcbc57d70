import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { isNotch } from '@/core/configuration/native';
import { getMemoizedComponentStyles } from '@/core/styles/memoizedStyles';
import { useFluidLayout } from '@/ui/layout/FluidLayout';
import { usePreventDismiss } from '@/ui/modals/usePreventDismiss';
import { colors, getView } from '@/ui/theme';

/** Covers the app while the session is renewed. */
export const LoadingScreen = () => {
  const { isTabletView } = useFluidLayout();
  usePreventDismiss();

  return (
    <View style={getStyles(isTabletView).screen}>
      <ActivityIndicator color={colors.lighterWhite} size="large" />
    </View>
  );
};

const getStyles = getMemoizedComponentStyles((isTablet: boolean) =>
  StyleSheet.create({
    screen: {
      flex: 1,
      alignItems: 'center',
      justifyContent: 'center',
      paddingHorizontal: getView(isTablet).paddingCorner,
      paddingVertical: isNotch() ? 22 : 16,
      backgroundColor: colors.modalBackground,
      opacity: 0.8,
    },
  }),
);
