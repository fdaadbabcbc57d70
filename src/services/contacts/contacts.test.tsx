/*
 * Tests the contact screens and their opening hours with a settable clock, a mock navigator and
 * mocks for links, alerts and analytics. The screen tests draw a screen, press its cards and
 * compare what was logged, dialled or opened. The time has to be set before drawing, as the cards
 * read it then, and again before a press that should happen later.
 */
import { act, fireEvent, render, screen } from '@testing-library/react';
import { clock } from '@/core/clock';
import { reloadActiveValues } from '@/core/configuration/activeValues';
import type { RouteParams } from '@/core/navigation/routeParams';
import { mockNavigator } from '@/core/navigation/testing';
import { mockStore } from '@/core/testing';
import { open as openLink } from '@/platform/lifecycle/links';
import { mockDevice } from '@/platform/testing';
import { logEvent } from '@/platform/thirdParty/analytics';
import { remoteConfiguration } from '@/platform/thirdParty/remoteConfiguration';
import { showAlert } from '@/platform/window/alert';
import { ServicesModel } from '@/services/catalogue/models/services';
import { ClientServiceActions } from './ClientServiceActions';
import { ClientServiceOptions } from './ClientServiceOptions';
import { isSupportOpen } from './isServiceActive';

jest.mock('@/platform/window/alert');
jest.mock('@/platform/thirdParty/analytics');
jest.mock('@/platform/lifecycle/links', () => ({ open: jest.fn(async () => {}) }));

/**
 * Months count from 0, so 2 is March. The date is built in local time, which `isServiceActive`
 * also reads.
 */
const setTime = (day: number, hours: number, minutes = 0) => {
  clock.now = () => new Date(2026, 2, day, hours, minutes).getTime();
};
const [friday, saturday, sunday, monday] = [6, 7, 8, 9];

beforeEach(() => {
  jest.clearAllMocks();
  mockDevice({});
  setTime(friday, 19, 59);
});

// Both edges of the range: 8:00 is included and 20:00 is not. Noon at the weekend shows that the
// day counts, not just the hour.
test.each([
  ['Friday at 19:59', friday, 19, 59, true],
  ['Friday at 20:00', friday, 20, 0, false],
  ['Saturday', saturday, 12, 0, false],
  ['Sunday', sunday, 12, 0, false],
  ['Monday at 7:59', monday, 7, 59, false],
  ['Monday at 8:00', monday, 8, 0, true],
])('the customer service has the right opening hours: %s', (_, day, hours, minutes, expected) => {
  setTime(day, hours, minutes);
  expect(isSupportOpen()).toBe(expected);
});

interface Customer {
  type?: NonNullable<RouteParams['ClientServiceActions']>['type'];
  hasDrenvo?: boolean;
  isDemo?: boolean;
}

/**
 * `hasDrenvo` sets the flag of the only service in the model, and with it whether the fire card
 * appears. Without a type `params` is undefined, which tests the fallback to `accident`.
 */
const openActions = ({ type, hasDrenvo = true, isDemo = false }: Customer = {}) => {
  const model = new ServicesModel([{ Codice: '51', Abilitato: hasDrenvo }]);
  const { wrapper } = mockStore({ services: { model }, mock: { useMockData: isDemo } });
  const { screens } = mockNavigator();
  render(<ClientServiceActions route={{ key: '', params: type && { type } }} />, { wrapper });
  return screens;
};

/** Presses every button; returns the logged events and the dialled numbers. */
const pressAll = () => {
  screen.getAllByRole('button').forEach((card) => fireEvent.click(card));
  // The first argument of each call is the event name for `logEvent` and the address for
  // `openLink`.
  return [logEvent, openLink].map((told) => jest.mocked(told).mock.calls.map(([first]) => first));
};

// Three events but two numbers: the chat is logged and opens nothing outside the demo.
test('after an accident each way to call has its own number', () => {
  openActions();
  expect(pressAll()).toEqual([
    ['servizio_clienti_incendio_o_bagnamento', 'servizio_clienti_chat', 'servizio_clienti_call'],
    ['tel:+39800000011', 'tel:+39800000021'],
  ]);
});

test('a question is answered by the number that is shown, or by a call back', () => {
  mockDevice({ company: '3' });
  const screens = openActions({ type: 'needInfo' });
  expect(screen.getByText('800 000 003')).toBeTruthy();
  expect(pressAll()).toEqual([['servizio_clienti_call'], ['tel:+39800000003']]);
  expect(screens).toEqual([
    { name: 'AppointmentRequest', params: { type: 'user', appointmentType: 'appuntamento_telefono' } },
  ]);
});

test('a card rendered during opening hours calls nobody after closing time, and then looks closed', () => {
  // Faked before drawing, so that the screen's timer doesn't run until the test advances it. The
  // cards thus still look active when the clock already says 20:00, and only the check on press
  // stops them.
  jest.useFakeTimers();
  openActions();
  setTime(friday, 20);
  expect(pressAll()).toEqual([['servizio_clienti_call'], ['tel:+39800000021']]);
  // A minute is enough for the screen to read the clock again. Only the always active card stays
  // enabled.
  act(() => jest.advanceTimersByTime(60_000));
  const cards = screen.getAllByRole<HTMLButtonElement>('button');
  expect(cards.map(({ disabled }) => disabled)).toEqual([true, true, false]);
  jest.useRealTimers();
});

test('the fire service is shown to customers who have it', () => {
  openActions({ hasDrenvo: false });
  expect(screen.getAllByRole('button')).toHaveLength(2);
});

test.each([
  ['opens nothing yet', 'enabled', false, { events: 1, alerts: 0, pages: [] }],
  ['is shown in the demo', 'enabled', true, { events: 1, alerts: 0, pages: [{ uri: 'bandyer' }] }],
  ['shows an alert where it is switched off', 'disabled', true, { events: 0, alerts: 1, pages: [] }],
])('the chat %s', async (_, chat, isDemo, expected) => {
  // The values have to be reloaded after this change, since the chat reads the active ones.
  remoteConfiguration.readAll = async () => ({ chat_operatore: chat });
  await reloadActiveValues();
  const screens = openActions({ isDemo });
  fireEvent.click(screen.getByText('Chatta con noi'));
  expect({
    events: jest.mocked(logEvent).mock.calls.length,
    alerts: jest.mocked(showAlert).mock.calls.length,
    pages: screens.map(({ params }) => params),
  }).toEqual(expected);
});

test('the number for accidents works at any hour, the one for questions does not', () => {
  const { screens } = mockNavigator();
  render(<ClientServiceOptions />);
  expect(pressAll()).toEqual([['servizio_clienti_sinistro', 'servizio_clienti_info'], ['tel:+39800000021']]);
  expect(screens).toEqual([{ name: 'ClientServiceActions', params: { type: 'needInfo' } }]);

  jest.clearAllMocks();
  // Nothing has drawn the screen again, so the question card is stopped by its own check on press.
  setTime(saturday, 12);
  expect(pressAll()).toEqual([['servizio_clienti_sinistro'], ['tel:+39800000021']]);
});
