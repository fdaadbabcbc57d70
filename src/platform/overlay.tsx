import type { PropsWithChildren } from 'react';
import { Modal, type ModalProps } from 'react-native';
import { OverlayWindow } from './systemBars';

export interface OverlayProps {
  onClose?: () => void;
  /** Still visible during the closing animation, but ignores presses. */
  isLeaving?: boolean;
}

/** By default a modal would turn an iPad to portrait. */
const everyWay: ModalProps['supportedOrientations'] = ['portrait', 'portrait-upside-down', 'landscape'];

/** Renders above everything, including headers and tabs. The back button calls `onClose`. */
export const Overlay = ({ onClose, children }: PropsWithChildren<OverlayProps>) => (
  <Modal
    navigationBarTranslucent
    onRequestClose={onClose}
    statusBarTranslucent
    supportedOrientations={everyWay}
    transparent
    visible
  >
    <OverlayWindow>{children}</OverlayWindow>
  </Modal>
);
