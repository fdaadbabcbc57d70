import { isExamTypeInfoSet, noDatePreferences } from './bookingForm';
import { getEmptyDatePreferenceKey, isDatePreferenceTimeSlotValid } from './datePreferences';

test.each([
  ['a hospital stay needs a doctor', { isExtraRecovery: false, isAlreadyBooked: true }, false],
  ['a visit before a hospital stay needs no doctor', { isExtraRecovery: true, isAlreadyBooked: true }, true],
  ['a visit that is not booked yet needs no doctor', { isAlreadyBooked: false }, true],
  ['a visit that is already booked needs a doctor', { isAlreadyBooked: true }, false],
])('%s', (_, answers, isSet) => {
  const exam = { datePreferences: noDatePreferences, examTypeInfo: { name: 'Tac' }, ...answers };
  expect(isExamTypeInfoSet(exam)).toBe(isSet);
  expect(isExamTypeInfoSet({ ...exam, examTypeInfo: { name: 'Tac', doctorFullName: 'Ada Neri' } })).toBe(
    true,
  );
  expect(isExamTypeInfoSet({ ...exam, examTypeInfo: { doctorFullName: 'Ada Neri' } })).toBe(false);
});

test('a slot is unavailable on its own day only, and a removed preference can be set again', () => {
  const preferences = {
    ...noDatePreferences,
    '2': { fullDate: '01/02/2026', fullTime: 'Pomeriggio (13:00 - 16:00)' },
  };
  const isFree = (day: string, slot: string) => isDatePreferenceTimeSlotValid(preferences, day, slot);
  expect(isFree('01/02/2026', '13:00 - 16:00')).toBe(false);
  expect(isFree('01/02/2026', '16:00 - 18:00')).toBe(true);
  expect(isFree('02/02/2026', '13:00 - 16:00')).toBe(true);
  expect(getEmptyDatePreferenceKey(preferences)).toBe('1');
});
