import { AppointmentType } from '@/core/analytics/profile';

const LUNCH = '13:00';

/**
 * Start and end of "9:00-9:30" or "Mattino (08:00 - 13:00)", padded so that they can be compared as strings.
 */
const timesOf = (text: string) => (text.match(/\d+:\d\d/g) ?? []).map((time) => time.padStart(5, '0'));

/** Returns the labels of those parts of the day in which the agency has free slots. */
export const verifyAgencyHours = (
  slots: readonly string[],
  [morning, afternoon]: readonly [string, string],
) => {
  const starts = slots.map((slot) => timesOf(slot)[0]);
  return [
    ...(starts[0] <= LUNCH ? [morning] : []),
    ...(starts.some((start) => start > LUNCH) ? [afternoon] : []),
  ];
};

interface Choice {
  /** Free slots of the chosen day. */
  possibleHoursSlots: readonly string[];
  appointmentType: AppointmentType;
  /** Label of the chosen slot or part of the day. */
  selectedTime: string;
}

/**
 * Start of the chosen slot. For a call, start of the first free slot in the chosen part of the day, or an
 * empty string.
 */
export const calculateAgencyRequestHour = ({ possibleHoursSlots, appointmentType, selectedTime }: Choice) => {
  const [from = '', to = ''] = timesOf(selectedTime);
  if (appointmentType === AppointmentType.agency) return from;
  const starts = possibleHoursSlots.map((slot) => timesOf(slot)[0]);
  return starts.find((start) => start >= from && start <= to) ?? '';
};
