import { ActivityIndicator, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { screenHeight } from '@/ui/theme';

interface Props {
  style?: StyleProp<ViewStyle>;
  spinnerColor?: string;
}

/** Whatever lies under it is to be `aria-hidden`, or it can still be reached without a touch. */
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
    // A tablet may have been turned since the start.
    minHeight: '100%',
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(0, 0, 0, 0.4)',
  },
});
