import { dayjs } from '@/platform/dayjs';

/** Each of its days is still to come, whatever today is. */
export const nextMonth = dayjs().add(1, 'month').startOf('month');

const weekdays = ['sunday', 'monday', 'tuesday', 'wednesday', 'thursday', 'friday'] as const;

/** Agencies have free hours of another kind on each weekday. */
export const firstOfNextMonth = (weekday: (typeof weekdays)[number]) =>
  nextMonth.add((weekdays.indexOf(weekday) + 7 - nextMonth.day()) % 7, 'day');
