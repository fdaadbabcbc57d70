import { useEffect, useRef } from 'react';
import type { View } from 'react-native';

export const useDialog = () => {
  const ref = useRef<View>(null);
  // The window itself takes the focus, and so is read out.
  useEffect(() => void (ref.current as unknown as HTMLElement).focus({ preventScroll: true }), []);

  return { ref, role: 'dialog', 'aria-modal': true, tabIndex: -1 } as const;
};
