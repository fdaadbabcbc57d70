/*
 * Puts picker content into a rounded box on a sheet; the caller holds the visibility and has to
 * react to `onClose`.
 */
import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { colors } from '@/ui/theme';
import { BottomSheet } from './BottomSheet';

interface Props {
  isVisible: boolean;
  onClose: () => void;
}

/** Picker in the middle of the screen. The children scroll themselves, below a fixed header. */
export const PickerWindow = ({ isVisible, onClose, children }: PropsWithChildren<Props>) => (
  <BottomSheet isVisible={isVisible} onClose={onClose} style={styles.place}>
    <View style={styles.window}>{children}</View>
  </BottomSheet>
);

/**
 * On a sheet 400 wide, the box gets 400 - 2 * 16 = 368. Without `flexShrink`, long children would
 * push it beyond the sheet instead of scrolling.
 */
const styles = StyleSheet.create({
  place: { alignItems: 'center', justifyContent: 'center', padding: 16 },
  window: {
    backgroundColor: colors.white,
    borderRadius: 4,
    flexShrink: 1,
    maxWidth: 480,
    overflow: 'hidden',
    width: '100%',
  },
});
