import { useRef } from 'react';
import { closeRoute } from '@/core/navigation/navigator';

interface Steps {
  before?: () => void;
  after?: () => void;
}

/** Closes this modal and no other route; presses that come while it fades away count no more. */
export const useCloseOnce = (key: string) => {
  const isClosed = useRef(false);

  return ({ before, after }: Steps) => {
    if (isClosed.current) return;
    isClosed.current = true;
    before?.();
    closeRoute(key);
    after?.();
  };
};
