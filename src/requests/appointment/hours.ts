import { AppointmentType } from '@/core/analytics/profile';

const LUNCH = '13:00';

/** The start and the end of "9:00-9:30" or "Mattino (08:00 - 13:00)", written so that their order is that of the texts. */
const timesOf = (text: string) => (text.match(/\d+:\d\d/g) ?? []).map((time) => time.padStart(5, '0'));

/** The parts of the day in which an agency with these free slots can call: of two labels, those that hold. */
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
  /** Those of the chosen day. */
  possibleHoursSlots: readonly string[];
  appointmentType: AppointmentType;
  /** As shown. */
  selectedTime: string;
}

/** When the agency expects the customer, or calls first in the chosen part of the day; empty if it has no time then. */
export const calculateAgencyRequestHour = ({ possibleHoursSlots, appointmentType, selectedTime }: Choice) => {
  const [from = '', to = ''] = timesOf(selectedTime);
  if (appointmentType === AppointmentType.agency) return from;
  const starts = possibleHoursSlots.map((slot) => timesOf(slot)[0]);
  return starts.find((start) => start >= from && start <= to) ?? '';
};
