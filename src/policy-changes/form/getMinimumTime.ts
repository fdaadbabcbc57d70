import { clock } from '@/core/clock';
import { dayjs } from '@/platform/dayjs';

/** The first hour, "HH:mm", that is still to come on a day, "DD/MM/YYYY", from today on. */
export const getMinimumTime = (day?: string) => {
  const [today, now] = dayjs(clock.now()).format('DD/MM/YYYY HH:mm').split(' ');
  return day === today ? now : '00:00';
};

/** Whether an hour that was chosen for another day is over on this one. */
export const isPastTime = (time: string, day?: string) => time < getMinimumTime(day);
