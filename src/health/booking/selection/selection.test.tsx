import { act, fireEvent, screen } from '@testing-library/react';
import { navigateBack, navigateTo } from '@/core/navigation/navigator';
import { getOpenRoutes } from '@/core/navigation/testing';
import { Screens } from '@/core/navigation/screens';
import { advanceTimers } from '@/core/workers/testing';
import { renderHealthScreens, press } from '../testing';

beforeEach(() => jest.useFakeTimers());

const open = async (insuranceId: string, responses = {}) => {
  const app = renderHealthScreens(responses);
  act(() => navigateTo(Screens.booking, { insuranceId }));
  await act(advanceTimers);
  return app;
};

test.each([
  ['all', 'Ricovero', 'recovery'],
  ['all', 'Visite e esami', 'extraRecovery'],
  ['daily', 'Visite e esami', 'extraRecoveryDayByDay'],
])('on the policy "%s", %s starts the flow %s', async (key, card, type) => {
  const { getBooking } = await open(key);
  await press(card);
  expect(getBooking().flow).toMatchObject({ type, policy: { number: key } });
  expect(getOpenRoutes()).toEqual(['Home', 'Booking', 'BookingDetails']);
});

test('of two cards that are pressed quickly, the first starts its booking', async () => {
  const { getBooking } = await open('all');
  const cards = ['Ricovero', 'Visite e esami'].map((title) => screen.getByText(title));
  cards.forEach((card) => fireEvent.click(card));
  await act(advanceTimers);
  expect(getBooking().flow?.type).toBe('recovery');
});

test('a policy without bookings shows an error, and its cards are disabled', async () => {
  const { getBooking } = await open('none');
  expect(screen.getByText('Con questa polizza non hai diritto al servizio selezionato')).toBeTruthy();
  await press('Ho capito');
  await press('Ricovero');
  expect(getBooking().flow).toBeUndefined();
  expect(getOpenRoutes()).toEqual(['Home', 'Booking']);
});

test('a policy that fails to load closes the screen', async () => {
  await open('all', { GetDettaglioEstesoPolizza: { status: 500 } });
  await press('Ho capito');
  expect(getOpenRoutes()).toEqual(['Home']);
});

test('closing a booking resets it and deletes its files', async () => {
  const { getBooking, requestsTo } = await open('all');
  await press('Visite e esami');
  expect(getBooking().availableExams).toEqual(['Esami del sangue']);
  act(() => navigateBack());
  await act(advanceTimers);
  expect(requestsTo('CloseSession')).toMatchObject([{ SessionId: 'S' }]);
});
