/*
 * Tests the calendar, the time slot picker and the splitting of slots against a fixed clock. The
 * pickers are opened through their field, whose label holds the title and the shown value, so
 * finding the field also checks what it displays. Reported values go to one shared mock, which is
 * cleared before each test.
 */
import { fireEvent, render, screen } from '@testing-library/react';
import { CalendarPicker } from './CalendarPicker';
import { WeekDay } from './calendar';
import { TimeListPicker } from './TimeListPicker';
import { splitTimeSlots } from './timeSlots';

const picked = jest.fn();
const button = (name: string | RegExp) => screen.getByRole<HTMLButtonElement>('button', { name });
const press = (name: string | RegExp) => fireEvent.click(button(name));
/** `getByRole` is slow among the days of a month. */
const day = (name: string) => screen.getByLabelText<HTMLButtonElement>(name);
const pick = (name: string) => fireEvent.click(day(name));

beforeEach(() => {
  // Months count from 0, so this is 13 March 2025 at noon, a Thursday.
  jest.useFakeTimers({ now: new Date(2025, 2, 13, 12) });
  picked.mockClear();
});
afterEach(() => jest.useRealTimers());

test('only today and later weekdays can be picked, even if the form was opened yesterday', () => {
  // The form is rendered on the 12th, but the calendar is opened on the 13th. The 12th has to be
  // refused then, so the limit must not be fixed at the first render.
  jest.setSystemTime(new Date(2025, 2, 12, 23));
  render(<CalendarPicker startToday weekDay={[WeekDay.saturday, WeekDay.sunday]} onSelected={picked} />);
  jest.setSystemTime(new Date(2025, 2, 13, 8));
  press('In data -');
  // The space and the small letter in the pattern leave out labels that are just a month, such as
  // "Marzo 2025".
  const refused = screen
    .getAllByLabelText<HTMLButtonElement>(/ marzo 2025$/)
    .filter(({ disabled }) => disabled)
    .map(({ textContent }) => Number(textContent));
  // 1 to 12 are past; the rest are the Saturdays and Sundays from the 15th on.
  expect(refused).toEqual([1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 11, 12, 15, 16, 22, 23, 29, 30]);

  pick('sabato 15 marzo 2025');
  expect(picked).not.toHaveBeenCalled();
  // This label belongs to the button that leads to the next month.
  pick('Aprile 2025');
  pick('giovedì 3 aprile 2025');
  expect(picked).toHaveBeenCalledWith('day', '03/04/2025');
  expect(button('In data 03-04-2025')).toBeTruthy();
});

// Compares today with the Thursday a week before. An excluded weekday affects both days alike, so
// a different border can only come from the mark of today.
test('the calendar marks today unless its weekday is excluded', () => {
  const isMarked = (weekDay: WeekDay[]) => {
    const { unmount } = render(<CalendarPicker weekDay={weekDay} onSelected={picked} />);
    press('In data -');
    const [today, before] = ['giovedì 13 marzo 2025', 'giovedì 6 marzo 2025'].map(
      (name) => getComputedStyle(day(name)).borderTopColor,
    );
    // Otherwise the second call would find two fields with the same label.
    unmount();
    return today !== before;
  };
  expect([isMarked([WeekDay.friday]), isMarked([WeekDay.thursday])]).toEqual([true, false]);
});

// The calendar opens in the month of `currentDay`, not in that of the clock. `maxDate` itself can
// still be picked, the day after it can't. The field keeps the old day after the pick because the
// caller still passes it.
test("the calendar shows the caller's day and respects its limits", () => {
  render(
    <CalendarPicker
      id="event"
      currentDay="2024-12-30"
      minDate="2024-12-30"
      maxDate="2025-01-01"
      onSelected={picked}
    />,
  );
  press('In data 30-12-2024');
  expect(day('domenica 29 dicembre 2024').disabled).toBe(true);
  pick('Gennaio 2025');
  expect(day('giovedì 2 gennaio 2025').disabled).toBe(true);
  pick('mercoledì 1 gennaio 2025');
  expect(picked).toHaveBeenCalledWith('event', '01/01/2025');
  expect(button('In data 30-12-2024')).toBeTruthy();
});

// Only the hour of the end counts: "12:59" gives 12, which is below 13, while "13:00" and "13:30"
// give 13. "Sempre" has no end, and the resulting NaN is never below 13.
test("slots that end before 13:00 belong to the morning; invalid ones don't", () => {
  const slots = ['08:00-12:59', '09:00 - 13:00', '12:00 - 13:30', 'Sempre', '9:00 - 10:00'];
  expect(splitTimeSlots(slots)).toEqual({
    morning: ['08:00-12:59', '9:00 - 10:00'],
    afternoon: ['09:00 - 13:00', '12:00 - 13:30', 'Sempre'],
  });
});

test('afternoon slots are shown if the morning has none, even if they load late', () => {
  const field = (slots?: string[], showOnlyList = false) => (
    <TimeListPicker
      hourRanges={slots}
      hours={['Sera']}
      onLoad={!slots}
      onSelect={picked}
      showOnlyList={showOnlyList}
    />
  );
  const { rerender } = render(field());
  press('Fascia oraria -');
  // The picker stays open while the slots arrive. No half was pressed, so the first one with slots
  // is shown.
  rerender(field(['15:00-15:30']));
  expect(screen.getByText('15:00-15:30')).toBeTruthy();

  rerender(field(['15:00-15:30'], true));
  press('Sera');
  expect(picked).toHaveBeenCalledWith('time', 'Sera', true);
});

// `customRange` takes precedence over `hourRanges`, and its halves are kept: "10:00 - 11:00"
// counts as afternoon here, although splitting by its end would make it morning.
test('a picked slot is shown with its half of the day until the caller passes another value', () => {
  const field = (value?: string) => (
    <TimeListPicker
      value={value}
      customRange={{ morning: ['08:00 - 09:00'], afternoon: ['10:00 - 11:00'] }}
      hourRanges={['09:00 - 10:00']}
      onSelect={picked}
    />
  );
  const { rerender } = render(field());
  press('Fascia oraria -');
  expect(screen.queryByText('09:00 - 10:00')).toBeNull();
  press('Pomeriggio');
  press('10:00 - 11:00');
  expect(picked).toHaveBeenCalledWith('time', '10:00 - 11:00', false);
  expect(button('Fascia oraria Pomeriggio (10:00 - 11:00)')).toBeTruthy();

  // The new `value` replaces the picked text and is shown as passed, without the half of the day.
  rerender(field('10:00 - 11:00'));
  expect(button('Fascia oraria 10:00 - 11:00')).toBeTruthy();
});
