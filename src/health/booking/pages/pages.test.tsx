import { act, fireEvent, screen } from '@testing-library/react';
import { Search } from '@/ui/search/Search';
import {
  saveBookingFormBooleanInputAction,
  saveBookingFormHealthFacilityInputAction,
  saveBookingFormStringInputAction,
} from '../actions';
import { getPossibleInsureds } from '../models/possibleInsureds';
import { renderHealthScreens, openPage, press } from '../testing';

jest.mock('@/platform/files/files');
jest.useFakeTimers();

const type = (field: string, text: string) =>
  fireEvent.change(screen.getByRole('textbox', { name: field }), { target: { value: text } });
const canGoOn = () => !screen.getByRole<HTMLButtonElement>('button', { name: 'Continua' }).disabled;

const user = { name: 'Anna' };
const insureds = ['Elisa Rossi', 'Pietro Rossi'];

test.each([
  ['all that the policy insures', user, { isInsured: false, insureds }, insureds],
  ['none if the policy names none', user, { isInsured: false }, []],
  ["the customer, if another person's policy insures them", user, { isInsured: true, insureds }, ['Anna']],
  ['none until the customer record is loaded', undefined, { isInsured: true }, []],
])('the persons to book for are %s', (_, customer, policy, names) => {
  expect(getPossibleInsureds(customer, policy)).toEqual(names);
});

test('a stay in hospital counts as booked already, and needs a doctor', async () => {
  const { getBooking } = renderHealthScreens();
  await openPage('recovery', 'insuredPicker');
  await press('Anna');
  type('Inserisci il tuo numero di telefono', '333');
  expect(canGoOn()).toBe(false);
  type('Inserisci il tuo numero di telefono', '3335550177');
  await press('Continua');
  await press('Ho capito');
  expect(getBooking().form).toMatchObject({ isExtraRecovery: false, isAlreadyBooked: true });
  type('Nome ricovero', 'Ernia');
  expect(canGoOn()).toBe(false);
  type('Nome e Cognome medico', 'Ugo Sala');
  expect(canGoOn()).toBe(true);
});

test('only another exam removes the facility', async () => {
  const { getBooking, dispatch } = renderHealthScreens({}, { Search });
  await openPage('extraRecovery', 'examTypeInfoInput');
  type('Nome prestazione', 'TAC');
  const choose = () => act(() => void dispatch(saveBookingFormHealthFacilityInputAction({ code: '1' })));
  choose();
  type('Nome prestazione', 'TAC ');
  type('Scrivi', 'Di mattina');
  expect(getBooking().form.healthFacilityInfo).toEqual({ code: '1' });
  type('Nome prestazione', 'TAC al torace');
  expect(getBooking().form.healthFacilityInfo).toBeUndefined();

  choose();
  await press('TAC al torace');
  fireEvent.change(screen.getAllByRole('textbox').at(-1)!, { target: { value: 'SANG' } });
  await press('Esami del sangue');
  expect(getBooking().form).toMatchObject({
    examTypeInfo: { name: 'Esami del sangue', notes: 'Di mattina' },
    healthFacilityInfo: undefined,
  });
});

test('the message about missing exams opens once, and an exam can still be typed', async () => {
  const sorry = 'Ops! Qualcosa è andato storto... Riprova più tardi';
  renderHealthScreens({ ListaPrestazioni: { data: { Lista_prestazioni: [] } } });
  await openPage('extraRecovery', 'checkAlreadyBooked');
  await press('Si');
  await press('Continua');
  expect(screen.getByText(sorry)).toBeTruthy();
  await press('Ho capito');
  await press('Indietro');
  await press('No');
  await press('Continua');
  expect(screen.queryByText(sorry)).toBeNull();
  type('Nome prestazione', 'TAC');
  expect(canGoOn()).toBe(true);
});

test('a booking needs an uploaded prescription, and may have others that failed', async () => {
  const uploads = [{ data: {} }, { data: { Id: '77' } }, { data: {} }];
  const { attach, dispatch } = renderHealthScreens({ UploadFile: () => uploads.shift()! });
  await openPage('recovery', 'bookingDetailsDataInput');
  act(() => void dispatch(saveBookingFormStringInputAction({ key: 'dueDate', value: '10/02/2030' })));
  act(() => void dispatch(saveBookingFormBooleanInputAction({ key: 'isAlreadyBooked', value: true })));
  expect(canGoOn()).toBe(false);
  await attach('fallita.jpg');
  expect(screen.getByText('fallita.jpg')).toBeTruthy();
  expect(canGoOn()).toBe(false);
  await attach('arrivata.jpg');
  expect(canGoOn()).toBe(true);
  await attach('superflua.jpg');
  expect(canGoOn()).toBe(true);
});
