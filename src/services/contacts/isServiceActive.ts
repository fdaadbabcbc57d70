import { clock } from '@/core/clock';

/** On weekdays, from one full hour until before another, by the phone's own clock. */
export const isServiceActive = (start = 9, end = 17) => {
  const now = new Date(clock.now());
  const isWeekend = [0, 6].includes(now.getDay());
  return !isWeekend && now.getHours() >= start && now.getHours() < end;
};

/** Whether somebody is there to answer. */
export const isSupportOpen = () => isServiceActive(8, 20);
