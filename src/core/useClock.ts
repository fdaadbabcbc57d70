import { useSyncExternalStore } from 'react';
import { createEmitter } from '@/platform/emitter';
import { dayjs } from '@/platform/dayjs';
import { onReturn } from '@/platform/onReturn';
import { clock } from './clock';

const MINUTE = 60_000;
const { emit, subscribe } = createEmitter();

/** Emits at each full minute: midnight is one of them in every time zone, even if the zone or the clock changes. */
const startTimer = () => {
  let timer: ReturnType<typeof setTimeout>;
  const waitForMinute = () => {
    timer = setTimeout(
      () => {
        waitForMinute();
        emit();
      },
      MINUTE - (clock.now() % MINUTE),
    );
  };
  waitForMinute();
  // Timers of a sleeping phone are late.
  const unsubscribe = onReturn(emit);
  return () => {
    clearTimeout(timer);
    unsubscribe();
  };
};

let subscribers = 0;
let stopTimer: () => void;

const subscribeToTime = (rerender: () => void) => {
  const unsubscribe = subscribe(rerender);
  subscribers += 1;
  if (subscribers === 1) stopTimer = startTimer();
  return () => {
    unsubscribe();
    subscribers -= 1;
    if (subscribers === 0) stopTimer();
  };
};

/** Returns what `read` reads from the clock, and rerenders as soon as it reads something else. */
export const useClock = <Value extends string | number | boolean>(read: () => Value) =>
  useSyncExternalStore(subscribeToTime, read);

export const useToday = (format = 'DD/MM/YYYY') => useClock(() => dayjs(clock.now()).format(format));
