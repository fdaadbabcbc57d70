import { ActivityIndicator, StyleSheet } from 'react-native';
import { colors } from '@/ui/theme';

export const PageSpinner = () => (
  <ActivityIndicator color={colors.blue_web} size="large" style={styles.spinner} />
);

const styles = StyleSheet.create({ spinner: { marginVertical: 56 } });
