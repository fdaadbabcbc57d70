import { clock } from '@/core/clock';
import { addTo, differenceBetween, formatDate, getCreationDate, getWarning } from './days';

// Late in the evening before daylight saving time starts.
beforeEach(() => jest.spyOn(clock, 'now').mockReturnValue(new Date(2026, 2, 28, 23, 30).getTime()));

test.each([
  ['12/05/2026', true, false],
  ['11/05/2026', true, true],
  ['27/03/2026', true, true],
  ['27/03/2026', false, false],
  ['', true, false],
  ['Invalid date', true, false],
])('a policy until "%s" (in force: %p) warns: %p', (date, isActive, warns) => {
  expect(getWarning(date, isActive)).toBe(warns);
});

test('counts calendar days', () => {
  expect(differenceBetween('01/01/2024', '31/12/2024')).toBe(365);
  expect(differenceBetween('02/01/2024', '01/01/2024')).toBe(-1);
  expect(differenceBetween('24/04/2026', '25/04/2026')).toBe(1);
  expect(addTo('28/02/2024', '2').format('DD/MM/YYYY')).toBe('01/03/2024');
});

test('shows the dates of the backend', () => {
  expect(getCreationDate('2026-05-01T00:00:00')).toBe('01/05/2026');
  expect(getCreationDate('01/05/2026')).toBe('01/05/2026');
  expect(getCreationDate('05/06/2026 00:00:00')).toBe('05/06/2026');
  expect(getCreationDate('soon')).toBe('Invalid date');
  expect(getCreationDate()).toBe('');
  expect(formatDate('10/03/2023')).toBe('10/03/2023');
  expect(formatDate('2023-03-10T00:00:00')).toBe('10/03/2023');
});
