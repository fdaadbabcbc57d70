import { useRef } from 'react';
import { closeRoute } from '@/core/navigation/navigator';

/** Closes this modal and no other route, then goes on; presses that come while it fades away count no more. */
export const useCloseOnce = (key: string) => {
  const isClosed = useRef(false);

  return (goOn?: () => void) => {
    if (isClosed.current) return;
    isClosed.current = true;
    closeRoute(key);
    goOn?.();
  };
};
