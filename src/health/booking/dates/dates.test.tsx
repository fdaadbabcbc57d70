import { act, fireEvent, screen } from '@testing-library/react';
import { dayjs } from '@/core/dayjs';
import { setVisibility } from '@/platform/testing';
import { monthTitle, dayTitle } from '@/ui/pickers/calendar';
import { saveBookingFormBooleanInputAction, saveBookingFormDatePreferenceInputByKeyAction } from '../actions';
import { renderHealthScreens, openPage, press } from '../testing';
import { BookingDatePreferenceInput } from './BookingDatePreferenceInput';

jest.useFakeTimers();

const day = dayjs().add(1, 'month').startOf('month').add(9, 'day');
const fullDate = day.format('DD/MM/YYYY');
const morning = { fullDate, fullTime: 'Mattino (10:00 - 13:00)' };
const afternoon = { fullDate, fullTime: 'Pomeriggio (13:00 - 16:00)' };

const canSave = () => !screen.getByRole<HTMLButtonElement>('button', { name: 'Salva' }).disabled;
const field = (name: string) => fireEvent.click(screen.getByRole('button', { name }));

test('a customer chooses up to three different times', async () => {
  const { dispatch, getBooking } = renderHealthScreens({}, { BookingDatePreferenceInput });
  await openPage('extraRecovery', 'bookingDetailsDataInput');
  act(() => {
    dispatch(saveBookingFormDatePreferenceInputByKeyAction({ key: '1', value: morning }));
    dispatch(saveBookingFormDatePreferenceInputByKeyAction({ key: '3', value: afternoon }));
  });

  await press('Aggiungi data');
  expect(canSave()).toBe(false);
  field('Data prestazione -');
  field(monthTitle(day));
  field(dayTitle(day));
  field('Fascia oraria -');
  expect(screen.queryByText('10:00 - 13:00')).toBeNull();
  await press('Pomeriggio');
  expect(screen.queryByText('13:00 - 16:00')).toBeNull();
  await press('16:00 - 18:00');
  await press('Salva');
  expect(getBooking().form.datePreferences['2']).toEqual({
    fullDate,
    fullTime: 'Pomeriggio (16:00 - 18:00)',
  });
  expect(screen.queryByText('Aggiungi data')).toBeNull();
});

test('a time can be saved only with another day or slot', async () => {
  const { dispatch } = renderHealthScreens({}, { BookingDatePreferenceInput });
  await openPage('extraRecovery', 'bookingDetailsDataInput');
  act(() => void dispatch(saveBookingFormDatePreferenceInputByKeyAction({ key: '1', value: morning })));
  field(`Modifica ${fullDate}`);
  expect(canSave()).toBe(false);
  field(`Data prestazione ${day.format('DD-MM-YYYY')}`);
  field(dayTitle(day));
  field(`Fascia oraria ${morning.fullTime}`);
  await press('08:00 - 10:00');
  expect(canSave()).toBe(true);
  field(`Data prestazione ${day.format('DD-MM-YYYY')}`);
  field(dayTitle(day.add(1, 'day')));
  expect(canSave()).toBe(false);
  expect(screen.getByRole('button', { name: 'Fascia oraria -' })).toBeTruthy();
});

test('a day that has passed while the app was in the background is removed, and must be chosen again', async () => {
  jest.setSystemTime(new Date(2026, 2, 2, 12));
  const { dispatch, getBooking } = renderHealthScreens();
  await openPage('extraRecovery', 'bookingDetailsDataInput');
  const prefer = (key: '1' | '2', fullDate: string) =>
    dispatch(saveBookingFormDatePreferenceInputByKeyAction({ key, value: { ...morning, fullDate } }));
  act(() => {
    prefer('1', '05/03/2026');
    prefer('2', '10/03/2026');
    dispatch(saveBookingFormBooleanInputAction({ key: 'isAlreadyBooked', value: true }));
  });
  const isOffered = (name: string) => !screen.getByLabelText<HTMLButtonElement>(name).disabled;
  field('Data prestazione -');
  expect(['mercoledì 4 marzo 2026', 'giovedì 5 marzo 2026'].map(isOffered)).toEqual([false, true]);
  field('giovedì 5 marzo 2026');
  expect(getBooking().form.dueDate).toBe('05/03/2026');

  jest.setSystemTime(new Date(2026, 2, 6, 8));
  act(() => setVisibility('visible'));
  const { dueDate, datePreferences } = getBooking().form;
  expect([dueDate, datePreferences['1'], datePreferences['2'].fullDate]).toEqual([
    undefined,
    {},
    '10/03/2026',
  ]);
  field('Data prestazione -');
  expect(['domenica 8 marzo 2026', 'lunedì 9 marzo 2026'].map(isOffered)).toEqual([false, true]);
});
