import { AppointmentType } from '@/core/analytics/profile';
import { calculateAgencyRequestHour, verifyAgencyHours } from './hours';
import { agencyPhoneHoursLabels } from './options';

const [morning, afternoon] = agencyPhoneHoursLabels;

const hourOf = (
  possibleHoursSlots: string[],
  selectedTime: string,
  appointmentType = AppointmentType.phone,
) => calculateAgencyRequestHour({ possibleHoursSlots, appointmentType, selectedTime });

test.each<[slots: string[], hours: Record<string, string>]>([
  [[], {}],
  [['09:00-09:30', '09:30-10:00', '14:00-14:30'], { [morning]: '09:00', [afternoon]: '14:00' }],
  [['13:00-13:30'], { [morning]: '13:00' }],
  [['15:00 - 15:30'], { [afternoon]: '15:00' }],
  [['07:00-07:30'], { [morning]: '' }],
  [['07:00-07:30', '14:00-14:30'], { [morning]: '', [afternoon]: '14:00' }],
  [['9:00-9:30'], { [morning]: '09:00' }],
])('an agency with the free slots %j calls at these hours: %j', (slots, hours) => {
  const labels = verifyAgencyHours(slots, agencyPhoneHoursLabels);
  expect(Object.fromEntries(labels.map((label) => [label, hourOf(slots, label)]))).toEqual(hours);
});

test('an appointment at the agency starts with the chosen slot', () => {
  expect(hourOf([], 'Pomeriggio (14:30 - 15:00)', AppointmentType.agency)).toBe('14:30');
});
