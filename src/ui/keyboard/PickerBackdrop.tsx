import { StyleSheet } from 'react-native';
import { Touchable } from '@/ui/press/Touchable';

/** Closes an open list on a tap outside it. */
export const PickerBackdrop = ({ onPress }: { onPress: () => void }) => (
  <Touchable accessible={false} activeOpacity={1} onPress={() => onPress()} style={styles.backdrop} />
);

const styles = StyleSheet.create({
  backdrop: { position: 'absolute', width: '100%', height: '100%', zIndex: 100 },
});
