import { ActivityIndicator, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { screenHeight } from '@/ui/theme';

interface Props {
  style?: StyleProp<ViewStyle>;
  spinnerColor?: string;
}

/**
 * Covers touches only. Set `aria-hidden` on the content below, or screen readers and keyboards still reach
 * it. If it contains text fields or a map, set `collapsable={false}` as well: otherwise phones move them to
 * another native view, where a map starts anew and fields no longer get saved passwords.
 */
export const LoadingOverlay = ({ style, spinnerColor = 'white' }: Props) => (
  <View style={[styles.veil, style]}>
    <ActivityIndicator color={spinnerColor} size="large" />
  </View>
);

const styles = StyleSheet.create({
  veil: {
    position: 'absolute',
    top: 0,
    left: 0,
    zIndex: 100000,
    width: '100%',
    height: screenHeight,
    // `screenHeight` is measured at start; a tablet may have been rotated since.
    minHeight: '100%',
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(0, 0, 0, 0.4)',
  },
});
