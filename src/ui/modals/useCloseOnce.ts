import { useRef } from 'react';
import { closeRoute } from '@/core/navigation/navigator';

/** Closes this modal by its own route key, and only once: further presses while it fades out are ignored. */
export const useCloseOnce = (key: string) => {
  const isClosed = useRef(false);

  return (onClosed?: () => void) => {
    if (isClosed.current) return;
    isClosed.current = true;
    closeRoute(key);
    onClosed?.();
  };
};
