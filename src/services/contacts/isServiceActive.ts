import { clock } from '@/core/clock';

/** True on weekdays from `start` until before `end` (full hours), in the phone's time zone. */
export const isServiceActive = (start = 9, end = 17) => {
  const now = new Date(clock.now());
  const isWeekend = [0, 6].includes(now.getDay());
  return !isWeekend && now.getHours() >= start && now.getHours() < end;
};

export const isSupportOpen = () => isServiceActive(8, 20);
