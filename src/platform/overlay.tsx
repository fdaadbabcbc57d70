import type { PropsWithChildren } from 'react';
import { Modal } from 'react-native';

export interface OverlayProps {
  onClose?: () => void;
  /** Still seen, but no longer to be pressed. */
  isLeaving?: boolean;
}

/** A layer over everything, headers and tabs included; the back button asks to close it. */
export const Overlay = ({ onClose, children }: PropsWithChildren<OverlayProps>) => (
  <Modal navigationBarTranslucent onRequestClose={onClose} statusBarTranslucent transparent visible>
    {children}
  </Modal>
);
