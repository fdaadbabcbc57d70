import { type PropsWithChildren, useEffect, useEffectEvent } from 'react';
import { createPortal } from 'react-dom';
import { StyleSheet, View } from 'react-native';
import { useDialog } from './dialog';
import { onHardwareBack } from './hardwareBack';

export const Overlay = ({ onClose, children }: PropsWithChildren<{ onClose?: () => void }>) => {
  const close = useEffectEvent(() => {
    onClose?.();
    return true;
  });
  useEffect(() => onHardwareBack(() => close()), []);

  return createPortal(
    <View {...useDialog()} style={styles.layer}>
      {children}
    </View>,
    document.body,
  );
};

const styles = StyleSheet.create({
  layer: { position: 'fixed' as 'absolute', inset: 0, zIndex: 1, outlineStyle: 'none' as 'solid' },
});
