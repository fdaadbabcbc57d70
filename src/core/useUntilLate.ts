import { useEffect, useState } from 'react';
import { MAX_WAIT } from './maxWait';

/** Returns `isPending`, but false once that has been true for `MAX_WAIT`. Another `attempt` starts over. */
export const useUntilLate = (isPending: boolean, attempt = 0) => {
  const [isLate, setIsLate] = useState(false);

  useEffect(() => {
    if (!isPending) return;
    const timer = setTimeout(() => setIsLate(true), MAX_WAIT);
    return () => {
      clearTimeout(timer);
      setIsLate(false);
    };
  }, [isPending, attempt]);

  return isPending && !isLate;
};
