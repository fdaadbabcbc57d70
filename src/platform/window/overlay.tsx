import { createElement, type PropsWithChildren, use, useEffect } from 'react';
import { Keyboard, Modal, type ModalProps } from 'react-native';
import { addOpenOverlay } from '../accessibility/openOverlays';
import { shell } from '../shell';
import { OverlayContext } from './overlayContext';
import { OverlayWindow } from './systemBars';

export interface OverlayProps {
  onClose?: () => void;
  /** Still visible during the closing animation, but ignores presses. */
  isLeaving?: boolean;
}

/** By default a modal is upright, which would turn an iPad. */
const everyWay: ModalProps['supportedOrientations'] = ['portrait', 'portrait-upside-down', 'landscape'];

const NativeModal = ({ onClose, isLeaving = false, children }: PropsWithChildren<OverlayProps>) => (
  <Modal
    navigationBarTranslucent
    onRequestClose={isLeaving ? undefined : onClose}
    statusBarTranslucent
    supportedOrientations={shell.isTablet ? everyWay : undefined}
    transparent
    visible
  >
    <OverlayWindow>{children}</OverlayWindow>
  </Modal>
);

/** Renders above everything, including headers and tabs. The back button calls `onClose`. */
export const Overlay = (props: PropsWithChildren<OverlayProps>) => {
  // Otherwise the covered field keeps its focus, and the keyboard may come back.
  useEffect(() => void Keyboard.dismiss(), []);

  const isOpen = !props.isLeaving;
  useEffect(() => (isOpen ? addOpenOverlay() : undefined), [isOpen]);

  const Layer = use(OverlayContext);
  return Layer ? createElement(Layer, null, props.children) : <NativeModal {...props} />;
};
