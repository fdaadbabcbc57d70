import { type PropsWithChildren, useEffect, useEffectEvent } from 'react';
import { createPortal } from 'react-dom';
import { StyleSheet, View } from 'react-native';
// @ts-expect-error There are no types for it.
import { VirtualizedListContextResetter as OutsideLists } from 'react-native-web/dist/vendor/react-native/VirtualizedList/VirtualizedListContext';
import { useDialog } from '../accessibility/dialog.web';
import { onHardwareBack } from '../input/hardwareBack';
import type { OverlayProps } from './overlay';

/** The app's root, followed by the open layers. */
const layers = [document.getElementById('root')];

const hideCovered = () =>
  layers.forEach((layer, index) => layer?.setAttribute('aria-hidden', String(index < layers.length - 1)));

const cover = (layer: HTMLElement) => {
  layers.push(layer);
  hideCovered();
  return () => {
    layers.splice(layers.indexOf(layer), 1);
    hideCovered();
  };
};

export const Overlay = ({ onClose, isLeaving = false, children }: PropsWithChildren<OverlayProps>) => {
  const dialog = useDialog();
  const close = useEffectEvent(() => {
    onClose?.();
    return true;
  });

  useEffect(() => (isLeaving ? undefined : onHardwareBack(() => close())), [isLeaving]);
  useEffect(
    () => (isLeaving ? undefined : cover(dialog.ref.current as unknown as HTMLElement)),
    [isLeaving, dialog.ref],
  );

  return createPortal(
    <View {...dialog} {...{ inert: isLeaving }} style={styles.layer}>
      {/* A list would not scroll in a layer that was opened from another list. */}
      <OutsideLists>{children}</OutsideLists>
    </View>,
    document.body,
  );
};

const styles = StyleSheet.create({
  layer: { position: 'fixed' as 'absolute', inset: 0, zIndex: 1 },
});
