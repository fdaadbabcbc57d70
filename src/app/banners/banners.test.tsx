import { act, fireEvent, render, screen } from '@testing-library/react';
import { Provider } from 'react-redux';
import { legacy_createStore as createStore, type UnknownAction } from 'redux';
import { getUserByUserCodeLoadingAction } from '@/access/actions/customer';
import { postLoginSuccess } from '@/access/actions/login';
import { mockEndpoints } from '@/core/backend/testing';
import { doLogout } from '@/core/session';
import { mockStore } from '@/core/testing';
import { runWorkers } from '@/core/workers/testing';
import { rootReducer } from '../store/rootReducer';
import { rootWatcher } from '../store/rootWatcher';
import { checkConnection } from './ConnectionBanner';
import { InAppNotificationBanner } from './InAppNotificationBanner';
import { PushNotificationBanner } from './PushNotificationBanner';

const data = { title: 'Promozione', body: 'Per te' };
const banner = () => screen.queryByRole('button');
const wait = (time: number) => act(() => jest.advanceTimersByTimeAsync(time));

beforeEach(() => jest.useFakeTimers());

test('a notification is shown for five seconds, and closes at once on press', async () => {
  const onPress = jest.fn();
  const draw = () => <InAppNotificationBanner notification={{ type: 'generic', data }} onPress={onPress} />;
  const { rerender } = render(draw());
  await wait(4900);
  expect(banner()).not.toBeNull();
  await wait(200);
  expect(banner()).toBeNull();

  rerender(draw());
  await wait(100);
  fireEvent.click(banner()!);
  expect(onPress).toHaveBeenCalledTimes(1);
  expect(banner()).toBeNull();
});

const receive = (title: string, call?: object, date = Date.now()) => {
  const detail = { title, payload: { title, ...call }, date };
  act(() => void window.dispatchEvent(new CustomEvent('push', { detail })));
};

const signIn = postLoginSuccess('id', 'Bearer', '', '', '', '', false);

test('a notification is shown after the login, and closes at logout', async () => {
  const store = createStore(rootReducer);
  const dispatch = (action: UnknownAction) => act(async () => void store.dispatch(action));
  render(<PushNotificationBanner />, {
    wrapper: ({ children }) => <Provider store={store}>{children}</Provider>,
  });

  receive('Promozione');
  await wait(100);
  expect(banner()).toBeNull();
  await dispatch(signIn);
  await wait(100);
  expect(banner()?.textContent).toContain('Promozione');

  await dispatch(doLogout());
  await dispatch(signIn);
  await wait(100);
  expect(banner()).toBeNull();
});

test.each([
  ['77', 'as soon as they log in', true],
  ['78', 'as soon as they log in', false],
  ['77', 'when they open it from the tray', true],
  ['78', 'when they open it from the tray', false],
])(
  'after a logout of customer 77 a notification arrives; customer %s sees it %s: %s',
  async (next, moment, isShown) => {
    let clientCode = '77';
    mockEndpoints({
      GetCodiceClienteByCodiceUtenteLogin: () => ({ data: [clientCode] }),
      GetClienteByCodiceCliente: () => ({ data: { CodiceCliente: clientCode } }),
      RegisterDevice: { data: { OperationResult: true } },
      '': { data: {} },
    });
    const app = runWorkers(rootReducer, rootWatcher);
    const dispatch = (...actions: UnknownAction[]) => act(async () => actions.forEach(app.dispatch));
    const logIn = () => dispatch(signIn, getUserByUserCodeLoadingAction());
    render(<PushNotificationBanner />, {
      wrapper: ({ children }) => <Provider store={app}>{children}</Provider>,
    });
    await logIn();
    await wait(3000);
    await dispatch(doLogout());

    const date = Date.now();
    const isOpened = moment.includes('tray');
    if (!isOpened) receive('Promozione', {}, date);
    await wait(1000);
    clientCode = next;
    await logIn();
    await wait(3000);
    if (isOpened) receive('Promozione', {}, date);
    await wait(100);
    expect(banner() !== null).toBe(isShown);
  },
);

test('chats and notifications without text do not replace the visible notification', async () => {
  const { wrapper } = mockStore({ auth: { token: 'Bearer id' }, notifications: {} });
  render(<PushNotificationBanner />, { wrapper });
  receive('Promozione');
  await wait(1000);
  receive('Anna ti chiama', { ChatBandyerId: '7' });
  receive('');
  await wait(1000);
  expect(banner()?.textContent).toContain('Promozione');
  await wait(3100);
  expect(banner()).toBeNull();
});

test.each([
  [true, true, true],
  [true, false, false],
  [false, true, false],
  [false, null, true],
])('connected %s and reachable %s count as online: %s', (isConnected, isInternetReachable, online) => {
  expect(checkConnection({ isConnected, isInternetReachable })).toBe(online);
});
