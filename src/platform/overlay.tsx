import type { PropsWithChildren } from 'react';
import { Modal, type ModalProps } from 'react-native';
import { OverlayWindow } from './systemBars';

export interface OverlayProps {
  onClose?: () => void;
  /** Still seen, but no longer to be pressed. */
  isLeaving?: boolean;
}

/** Left to itself, it would turn an iPad that is held sideways upright. */
const everyWay: ModalProps['supportedOrientations'] = ['portrait', 'portrait-upside-down', 'landscape'];

/** A layer over everything, headers and tabs included; the back button asks to close it. */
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
