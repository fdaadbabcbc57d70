import type { PropsWithChildren } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { colors } from '@/ui/theme';
import { BottomSheet } from './BottomSheet';

interface Props {
  isVisible: boolean;
  onClose: () => void;
  style?: StyleProp<ViewStyle>;
}

/** Stands in the middle of the screen. Its content scrolls by itself, under a header that stays. */
export const PickerWindow = ({ isVisible, onClose, style, children }: PropsWithChildren<Props>) => (
  <BottomSheet isVisible={isVisible} onClose={onClose} style={styles.place}>
    <View style={[styles.window, style]}>{children}</View>
  </BottomSheet>
);

const styles = StyleSheet.create({
  place: { alignItems: 'center', justifyContent: 'center', padding: 16 },
  window: {
    backgroundColor: colors.white,
    flexShrink: 1,
    maxWidth: 480,
    overflow: 'hidden',
    width: '100%',
  },
});
