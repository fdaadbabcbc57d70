import { useEffect, useState } from 'react';
import { MAX_WAIT } from './maxWait';

/** Returns `isWaiting`, but false once that has been true for `MAX_WAIT`. */
export const useUntilLate = (isWaiting: boolean) => {
  const [isLate, setIsLate] = useState(false);

  useEffect(() => {
    if (!isWaiting) return;
    const timer = setTimeout(() => setIsLate(true), MAX_WAIT);
    return () => clearTimeout(timer);
  }, [isWaiting]);

  return isWaiting && !isLate;
};
