import { useSyncExternalStore } from 'react';
import { onReturn } from '@/platform/lifecycle/onReturn';
import { clock } from './clock';
import { dayjs } from './dayjs';

const MINUTE = 60_000;

/** Calls at each full minute: midnight is one of them in every time zone, even if the zone or the clock changes. */
const subscribeToTime = (listener: () => void) => {
  let timer: ReturnType<typeof setTimeout>;
  const waitForMinute = () => {
    timer = setTimeout(
      () => {
        waitForMinute();
        listener();
      },
      MINUTE - (clock.now() % MINUTE),
    );
  };
  waitForMinute();
  // Timers of a sleeping phone are late.
  const unsubscribe = onReturn(listener);
  return () => {
    clearTimeout(timer);
    unsubscribe();
  };
};

/** Returns what `read` reads from the clock, and rerenders as soon as it reads something else. */
export const useClock = <Value extends string | number | boolean>(read: () => Value) =>
  useSyncExternalStore(subscribeToTime, read);

export const useToday = (format = 'DD/MM/YYYY') => useClock(() => dayjs(clock.now()).format(format));
