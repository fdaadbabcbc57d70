import { clock } from '@/core/clock';
import { dayjs } from '@/platform/dayjs';
import { CALENDAR_DEFAULT_DATE_FORMAT } from '@/ui/pickers/calendar';
import type { BookingForm, DatePreference, DatePreferenceKey } from './bookingForm';

type Preferences = BookingForm['datePreferences'];

export const bookingDatePreferencesHours = [
  '08:00 - 10:00',
  '10:00 - 13:00',
  '13:00 - 16:00',
  '16:00 - 18:00',
] as const;

/** The first day on offer; it stays while the app runs. */
export const bookingMinDate = dayjs(clock.now()).add(3, 'day').format(CALENDAR_DEFAULT_DATE_FORMAT);

/** Those with a day, in their order. */
export const getDatePreferencesToRender = (preferences: Preferences) =>
  Object.entries(preferences).filter(([, { fullDate }]) => fullDate) as [DatePreferenceKey, DatePreference][];

/** Where the next one goes; nothing when all are taken. */
export const getEmptyDatePreferenceKey = (preferences: Preferences) =>
  (Object.keys(preferences) as DatePreferenceKey[]).find((key) => !preferences[key].fullDate);

/** No preference, not even the one being edited, has this slot on this day. */
export const isDatePreferenceTimeSlotValid = (preferences: Preferences, day: string, slot: string) =>
  !Object.values(preferences).some(
    ({ fullDate, fullTime }) => fullDate === day && fullTime?.endsWith(`(${slot})`),
  );
