import { act, fireEvent, render, screen } from '@testing-library/react';
import { Provider } from 'react-redux';
import { combineReducers, legacy_createStore as createStore } from 'redux';
import { authInitialState } from '@/access/state';
import { InsuranceTypes } from '@/core/kinds/insuranceTypes';
import { mockNavigator } from '@/core/navigation/testing';
import { mockStore } from '@/core/testing';
import { insurancesInitialState } from '@/policies/model/state';
import { getNotificationSuccess, postReadNotificationLoading } from '../actions';
import { NotificationListItem } from '../models/notification';
import { toSections } from '../models/sections';
import { notificationsReducer } from '../reducer';
import { notificationsInitialState } from '../state';
import { Notifications } from './Notifications';

const notice = (
  Titolo: string,
  CodiceArgomentoNotifica: string,
  Messaggio = '',
  DataNotifica = '2026-03-01',
) =>
  new NotificationListItem({ IdNotifica: Titolo, Titolo, CodiceArgomentoNotifica, Messaggio, DataNotifica });

const policy = (type: InsuranceTypes, insuranceNumber: string) => ({
  id: `key of ${insuranceNumber}`,
  type,
  insuranceNumber,
  isActive: true,
});

const list = [policy(InsuranceTypes.auto, '111'), policy(InsuranceTypes.saveLife, '222')];

const show = (items: NotificationListItem[], notifications = {}, insurances = {}) => {
  const { actions, wrapper } = mockStore({
    auth: authInitialState,
    insurances: { ...insurancesInitialState, loadList: false, list, ...insurances },
    notifications: {
      ...notificationsInitialState,
      isFetched: true,
      items,
      sectionNotifications: toSections(items),
      ...notifications,
    },
  });
  render(<Notifications />, { wrapper });
  return actions;
};

const known = {};
const loadingPolicies = { loadList: true, list: [] };
const savingsPolicy = { name: 'Insurance', params: { id: 'key of 222', isActive: true } };
const savingsList = { name: 'InsuranceSelect', params: { type: InsuranceTypes.saves } };
const taxList = { name: 'InsuranceSelect', params: { onSelectActionType: 'taxDeclaration' } };

test.each([
  ['about a savings policy', notice('A', '28', 'La polizza 222.'), known, [savingsPolicy]],
  ['about a policy that is loading', notice('A', '28', 'La polizza 222.'), loadingPolicies, [savingsList]],
  ['about a car policy', notice('A', '28', 'La polizza 111.'), known, []],
  ['about a longer policy number', notice('A', '28', 'La polizza 2221.'), known, []],
  ['about no policy', notice('A', '28', 'Polizza 222, polizza  222.'), known, []],
  ['about taxes', notice('DICHIARAZIONE FISCALE', '14', 'La polizza 222.'), known, [taxList]],
])('a press on a notification %s opens its screen, if there is one', (_, item, insurances, expected) => {
  const { screens } = mockNavigator();
  show([item], {}, insurances);
  fireEvent.click(screen.getByRole('button', { name: /^Titolo Notifica/ }));
  expect(screens).toEqual(expected);
});

test('notifications are grouped by day, and most are not pressable', () => {
  show([
    notice('RATA IN SCADENZA', '14', '<p>Paga <b>ora</b> &amp; qui</p>', '2026-01-05T00:00:00'),
    notice('Auguri', '27', '', '03/01/2026'),
    notice('Novità', '27', '', 'ieri'),
    new NotificationListItem({ IdNotifica: 'Avviso', Titolo: null as unknown as undefined }),
  ]);
  expect(screen.getAllByRole('heading').map(({ textContent }) => textContent)).toEqual([
    'Notifiche',
    '5 gennaio 2026',
    '3 gennaio 2026',
    'ieri',
    '',
  ]);
  screen.getByText('Rata in scadenza');
  screen.getByLabelText('Titolo Notifica RATA IN SCADENZA. Messaggio Notifica Paga ora & qui');
  expect(screen.queryByLabelText(/null/)).toBeNull();
  expect(screen.queryAllByRole('button')).toEqual([]);
});

const NOTHING = 'Non ci sono notifiche per te';

test.each([
  ['shows the empty state', {}, NOTHING],
  ['is not shown before the first response', { isFetched: false, load: true }, undefined],
  ['shows an error after a failed request', { error: true }, 'Riprova'],
  ['is not shown during a retry', { error: true, load: true }, undefined],
])('an empty list of notifications %s', (_, notifications, text) => {
  show([], notifications);
  const shown = [NOTHING, 'Riprova'].find((words) => screen.queryByText(words));
  expect(shown).toBe(text);
});

test('a list that is loading is not requested again', () => {
  expect(show([], { load: true })).toEqual([]);
  expect(show([])).toHaveLength(1);
});

test('the list has the date on which it was loaded', () => {
  jest.useFakeTimers();
  const store = createStore(
    combineReducers({
      auth: () => authInitialState,
      insurances: () => insurancesInitialState,
      notifications: notificationsReducer,
    }),
  );
  render(<Notifications />, { wrapper: ({ children }) => <Provider store={store}>{children}</Provider> });
  const items = [notice('A', '28')];
  const getDateAfter = (day: number, action: Parameters<typeof store.dispatch>[0]) => {
    jest.setSystemTime(new Date(2026, 4, day));
    act(() => void store.dispatch(action));
    return screen.getByText(/^Aggiornate al/).textContent;
  };
  expect([
    getDateAfter(4, getNotificationSuccess(items)),
    getDateAfter(5, postReadNotificationLoading('A')),
    getDateAfter(6, getNotificationSuccess(items)),
  ]).toEqual(['Aggiornate al 4 maggio 2026', 'Aggiornate al 4 maggio 2026', 'Aggiornate al 6 maggio 2026']);
});
