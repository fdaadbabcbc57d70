import { useEffect, useRef } from 'react';
import type { ViewInstance } from 'react-native';

export const useDialog = () => {
  const ref = useRef<ViewInstance>(null);
  // Screen readers announce the modal when it gets the focus.
  useEffect(() => void (ref.current as unknown as HTMLElement).focus({ preventScroll: true }), []);

  return { ref, role: 'dialog', 'aria-modal': true, tabIndex: -1 } as const;
};
