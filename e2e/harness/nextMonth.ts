import { dayjs } from '@/core/dayjs';

/** All its days are in the future, whatever today is. */
export const nextMonth = dayjs().add(1, 'month').startOf('month');

const weekdays = ['sunday', 'monday', 'tuesday', 'wednesday', 'thursday', 'friday'] as const;

/** The sample agencies have different free slots on each weekday. */
export const firstOfNextMonth = (weekday: (typeof weekdays)[number]) =>
  nextMonth.add((weekdays.indexOf(weekday) + 7 - nextMonth.day()) % 7, 'day');
