import { type PropsWithChildren, useEffect, useEffectEvent } from 'react';
import { createPortal } from 'react-dom';
import { StyleSheet, View } from 'react-native';
import { useDialog } from './dialog';
import { onHardwareBack } from './hardwareBack';
import type { OverlayProps } from './overlay';

export const Overlay = ({ onClose, isLeaving = false, children }: PropsWithChildren<OverlayProps>) => {
  const close = useEffectEvent(() => {
    onClose?.();
    return true;
  });
  useEffect(() => (isLeaving ? undefined : onHardwareBack(() => close())), [isLeaving]);

  return createPortal(
    <View {...useDialog()} {...{ inert: isLeaving }} style={styles.layer}>
      {children}
    </View>,
    document.body,
  );
};

const styles = StyleSheet.create({
  layer: { position: 'fixed' as 'absolute', inset: 0, zIndex: 1 },
});
