import type { BookingForm, DatePreference, DatePreferenceKey } from './bookingForm';

type Preferences = BookingForm['datePreferences'];

export const bookingDatePreferencesHours = [
  '08:00 - 10:00',
  '10:00 - 13:00',
  '13:00 - 16:00',
  '16:00 - 18:00',
] as const;

/** Preferences that have a day, in order. */
export const getDatePreferencesToRender = (preferences: Preferences) =>
  Object.entries(preferences).filter(([, { fullDate }]) => fullDate) as [DatePreferenceKey, DatePreference][];

/** Whether the customer has chosen a day: that of their appointment, or a preferred one. */
export const hasBookingDate = ({ isAlreadyBooked, dueDate, datePreferences }: BookingForm) =>
  isAlreadyBooked ? Boolean(dueDate) : getDatePreferencesToRender(datePreferences).length > 0;

/** First free preference; undefined if all are set. */
export const getEmptyDatePreferenceKey = (preferences: Preferences) =>
  (Object.keys(preferences) as DatePreferenceKey[]).find((key) => !preferences[key].fullDate);

/** True if no preference has this slot on this day, including the one being edited. */
export const isDatePreferenceTimeSlotValid = (preferences: Preferences, day: string, slot: string) =>
  !Object.values(preferences).some(
    ({ fullDate, fullTime }) => fullDate === day && fullTime?.endsWith(`(${slot})`),
  );
