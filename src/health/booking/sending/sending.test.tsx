import { act, fireEvent, screen } from '@testing-library/react';
import type { MockResponses } from '@/core/backend/testing';
import { dayjs } from '@/core/dayjs';
import { navigateTo } from '@/core/navigation/navigator';
import { Screens } from '@/core/navigation/screens';
import { getOpenRoutes } from '@/core/navigation/testing';
import { advanceTimers } from '@/core/workers/testing';
import { setVisibility } from '@/platform/testing';
import { logEvent } from '@/platform/thirdParty/analytics';
import * as actions from '../actions';
import { BookingSummary } from '../summary/BookingSummary';
import { renderHealthScreens, press } from '../testing';

jest.mock('@/platform/thirdParty/analytics');
jest.mock('@/platform/files/files');
jest.useFakeTimers();

const SEND = 'Invia richiesta';
const accepted = { data: { Result: { Esito: 'Ok' } } };
const refused = (DescrizioneErrore?: string) => ({ data: { Result: { Esito: 'Ko', DescrizioneErrore } } });

/** Opens the summary of a hospital stay or a visit on the policy "all". */
const recap = async (card: string, ValidazioneDiretta: MockResponses[string]) => {
  const health = renderHealthScreens({ ValidazioneDiretta }, { BookingSummary });
  act(() => navigateTo(Screens.booking, { insuranceId: 'all' }));
  await act(advanceTimers);
  await press(card);
  const dueDate = dayjs().add(10, 'day').format('DD/MM/YYYY');
  act(() => {
    health.dispatch(actions.saveBookingFormStringInputAction({ key: 'phoneNumber', value: '3355550120' }));
    health.dispatch(actions.saveBookingFormExamTypeInfoInputAction({ key: 'name', value: 'TAC' }));
    health.dispatch(actions.saveBookingFormBooleanInputAction({ key: 'isAlreadyBooked', value: true }));
    health.dispatch(actions.saveBookingFormStringInputAction({ key: 'dueDate', value: dueDate }));
    navigateTo(Screens.bookingSummary);
  });
  await act(advanceTimers);
  // The prescription is required.
  expect(screen.getByRole<HTMLButtonElement>('button', { name: SEND }).disabled).toBe(true);
  await health.attach('richiesta.jpg');
  return health;
};

test.each([
  [
    'the button',
    'Ricovero',
    'ricovero',
    { Esito: 'Ok' },
    () => fireEvent.click(screen.getByText('Ho capito')),
  ],
  [
    'Android’s back',
    'Visite e esami',
    'visita_esame',
    {},
    () => fireEvent.keyDown(document, { key: 'Escape' }),
  ],
])('pressing twice sends a booking once, and %s returns', async (_, card, tipo, Result, leave) => {
  const { requestsTo } = await recap(card, { data: { Result } });
  const send = screen.getByText(SEND);
  fireEvent.click(send);
  fireEvent.click(send);
  await act(advanceTimers);
  expect(requestsTo('ValidazioneDiretta')).toMatchObject([
    { Polizza: 'all', Prestazione: 'TAC', SessionId: 'S' },
  ]);
  expect(requestsTo('CloseSession')).toMatchObject([{ SessionId: 'S' }]);

  leave();
  await act(advanceTimers);
  expect(getOpenRoutes()).toEqual(['Home', 'Booking']);
  expect(jest.mocked(logEvent).mock.calls.slice(-3)).toEqual([
    ['prenotazione_medica_o_visita', { Azione: 'invia_richiesta', tipo }],
    ['prenotazione_medica_o_visita', { Azione: 'confermato', tipo }],
    ['show_medallia_booking'],
  ]);
});

test("a booking whose day has passed while the app was in the background can't be sent", async () => {
  await recap('Ricovero', accepted);
  const canSend = () => !screen.getByRole<HTMLButtonElement>('button', { name: SEND }).disabled;
  expect(canSend()).toBe(true);
  jest.setSystemTime(dayjs().add(11, 'day').toDate());
  act(() => setVisibility('visible'));
  expect(canSend()).toBe(false);
});

const sorry = 'Ops! Qualcosa è andato storto... Riprova più tardi';

test.each([
  ['with a reason', refused('Polizza sospesa'), 'Polizza sospesa'],
  ['without one', refused(), sorry],
  ['without an outcome', { data: {} }, sorry],
  ['with an invalid outcome', { data: { Result: 'Errore' } }, sorry],
  ['by a backend that is down', { status: 500 }, sorry],
])('a booking that is rejected %s keeps its answers, and can be sent again', async (_, response, reason) => {
  const responses = [response, accepted];
  const { requestsTo, getBooking } = await recap('Ricovero', () => responses.shift()!);
  const { form } = getBooking();
  await press(SEND);
  expect(screen.getByText(reason)).toBeTruthy();
  await press('Ho capito');
  expect(getOpenRoutes()).toEqual(['Home', 'Booking', 'BookingDetails', 'BookingSummary']);
  expect(getBooking().form).toBe(form);

  await press(SEND);
  const [first, second] = requestsTo('ValidazioneDiretta');
  expect(second).toEqual(first);
  expect(getOpenRoutes()).toEqual(['Home', 'Booking', 'Success']);
});
