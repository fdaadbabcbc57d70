import { clock } from '@/core/clock';
import { dayjs } from '@/core/dayjs';

/** Earliest time ("HH:mm") that can be picked on a day ("DD/MM/YYYY"). */
export const getMinimumTime = (day?: string) => {
  const [today, now] = dayjs(clock.now()).format('DD/MM/YYYY HH:mm').split(' ');
  return day === today ? now : '00:00';
};

/** True if the time has passed on this day. Check it again when the day changes. */
export const isPastTime = (time: string, day?: string) => time < getMinimumTime(day);
