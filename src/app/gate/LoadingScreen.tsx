import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { usePreventDismiss } from '@/ui/modals/usePreventDismiss';
import { colors } from '@/ui/theme';

/** Covers the app while the session is renewed. The stack dims the screen behind it. */
export const LoadingScreen = () => {
  usePreventDismiss();

  return (
    <View style={styles.screen}>
      <ActivityIndicator color={colors.lighterWhite} size="large" />
    </View>
  );
};

const styles = StyleSheet.create({ screen: { flex: 1, alignItems: 'center', justifyContent: 'center' } });
