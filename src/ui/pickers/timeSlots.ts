import { localeManager } from '@/core/texts/localeManager';

export interface TimeSlots {
  morning: readonly string[];
  afternoon: readonly string[];
}

const NOON = 13;

/** Splits slots such as "09:00 - 10:00". A slot whose end can't be parsed counts as afternoon. */
export const splitTimeSlots = (slots: readonly string[], noon = NOON): TimeSlots => {
  const isMorning = (slot: string) => Number.parseInt(slot.split('-')[1], 10) < noon;
  return { morning: slots.filter(isMorning), afternoon: slots.filter((slot) => !isMorning(slot)) };
};

/** Example: "Mattino (09:00 - 10:00)". */
export const formatTimeSlot = (slot: string, isMorning: boolean) =>
  `${localeManager(isMorning ? 'common.morning' : 'common.afternoon')} (${slot})`;
