import { useEffect, useEffectEvent, useRef } from 'react';
import { useIsOnTop } from './useIsOnTop';

/** Calls `act` once, as soon as `isDue` is true and no other screen covers this one. */
export const useOnceOnTop = (isDue: boolean, act: () => void) => {
  const isOnTop = useIsOnTop();
  const isDone = useRef(false);
  const actNow = useEffectEvent(act);

  useEffect(() => {
    if (!isDue) isDone.current = false;
    else if (isOnTop && !isDone.current) {
      isDone.current = true;
      actNow();
    }
  }, [isDue, isOnTop]);
};
