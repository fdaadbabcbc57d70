import { useEffect, useState } from 'react';
import { MAX_WAIT } from './maxWait';

/** Returns `isWaiting`, but false once that has been true for `MAX_WAIT`. Another `attempt` starts over. */
export const useUntilLate = (isWaiting: boolean, attempt = 0) => {
  const [lateAttempt, setLateAttempt] = useState<number>();

  useEffect(() => {
    if (!isWaiting) return;
    const timer = setTimeout(() => setLateAttempt(attempt), MAX_WAIT);
    return () => clearTimeout(timer);
  }, [isWaiting, attempt]);

  return isWaiting && lateAttempt !== attempt;
};
