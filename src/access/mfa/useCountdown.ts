import { useEffect, useState } from 'react';
import { clock } from '@/core/clock';

const SECOND = 1000;
const MINUTE = 60 * SECOND;

const inFiveMinutes = () => clock.now() + 5 * MINUTE;

const twoDigits = (part: number) => String(Math.floor(part)).padStart(2, '0');

/** Five minutes, measured by the clock because timers stop while the app is in the background. */
export const useCountdown = () => {
  const [end, setEnd] = useState(inFiveMinutes);
  const [left, setLeft] = useState<number>();

  useEffect(() => {
    const timer = setInterval(() => setLeft(Math.max(end - clock.now(), 0)), SECOND);
    return () => clearInterval(timer);
  }, [end]);

  return {
    /** Undefined during the first second. */
    countdown:
      left === undefined ? undefined : `${twoDigits(left / MINUTE)}:${twoDigits((left % MINUTE) / SECOND)}`,
    isOver: left !== undefined && left < SECOND,
    resetCountdown: () => {
      setEnd(inFiveMinutes());
      setLeft(undefined);
    },
  };
};
