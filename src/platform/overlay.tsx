import type { PropsWithChildren } from 'react';
import { Modal } from 'react-native';

/** A layer over everything, headers and tabs included; the back button asks to close it. */
export const Overlay = ({ onClose, children }: PropsWithChildren<{ onClose?: () => void }>) => (
  <Modal navigationBarTranslucent onRequestClose={onClose} statusBarTranslucent transparent visible>
    {children}
  </Modal>
);
