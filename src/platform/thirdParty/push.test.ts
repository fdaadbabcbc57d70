import { mockDevice } from '../testing';
import type * as Phone from './push';

type Listener = (event: unknown) => void;

const mockListeners: Partial<Record<'arrived' | 'opened' | 'state', Listener>> = {};
const mockListen = (name: keyof typeof mockListeners) => (listener: Listener) => {
  mockListeners[name] = listener;
  return { remove: () => {} };
};
let mockTray: object[];
let mockLastResponse: object | undefined;

jest.mock('../lifecycle/appState', () => ({ onAppState: mockListen('state') }));
jest.mock('expo-notifications', () => ({
  setNotificationHandler: () => {},
  requestPermissionsAsync: jest.fn(() => new Promise(() => {})),
  addNotificationReceivedListener: mockListen('arrived'),
  addNotificationResponseReceivedListener: mockListen('opened'),
  getPresentedNotificationsAsync: async () => [...mockTray],
  getLastNotificationResponse: () => mockLastResponse,
  clearLastNotificationResponse: () => (mockLastResponse = undefined),
}));

const { onNotification, registerRemoteNotifications } = jest.requireActual<typeof Phone>('./push.ts');
const { requestPermissionsAsync } = jest.requireMock('expo-notifications');

const settle = () => new Promise((done) => setTimeout(done));

const notify = (title: string, date: number, trigger: object | null = { type: 'push' }) => ({
  date,
  request: { identifier: title, content: { title, data: { title, body: 'Leggi' } }, trigger },
});

const listen = async () => {
  const payloads: unknown[] = [];
  onNotification(({ payload }) => payloads.push(payload));
  await settle();
  return payloads;
};

const shown = (...titles: string[]) => titles.map((title) => ({ title, body: 'Leggi' }));

const comeBack = async (opened?: object) => {
  mockListeners.state?.('background');
  if (opened) mockListeners.opened?.({ notification: opened });
  mockListeners.state?.('active');
  await settle();
};

beforeEach(() => {
  mockDevice({});
  localStorage.clear();
  mockTray = [];
  mockLastResponse = undefined;
});

test("on Android, registration doesn't wait for the permission dialog", async () => {
  expect(await registerRemoteNotifications()).toBe(true);
  expect(requestPermissionsAsync).toHaveBeenCalled();
});

const call = { title: 'Anna ti chiama', ChatBandyerId: '7' };
const text = { title: 'Rata', body: 'Domani' };
const aps = { alert: text };

test.each([
  ['the data that Android keeps in the tray', 'android', { data: call }, { type: 'push' }, call],
  [
    'the text beside its data',
    'android',
    text,
    { type: 'push', remoteMessage: { data: { id: '7' } } },
    { ...text, id: '7' },
  ],
  ['the payload of an iPhone', 'ios', text, { type: 'push', payload: { aps } }, { aps }],
  ['nothing if it was not a push notification', 'android', text, null, undefined],
] as const)('an opened notification provides %s', async (_, os, content, trigger, payload) => {
  mockDevice({ os });
  const payloads = await listen();
  mockListeners.opened?.({ notification: { date: 1, request: { identifier: '1', content, trigger } } });
  expect(payloads).toEqual(payload ? [payload] : []);
});

test('back in the foreground, missed notifications are reported, the newest last', async () => {
  mockTray = [notify('yesterday', 1)];
  const payloads = await listen();
  await comeBack();
  expect(payloads).toEqual([]);

  mockTray.push(notify('newest', 3), notify('older', 2), notify('without its data', 4, null));
  await comeBack();
  await comeBack();
  expect(payloads).toEqual(shown('older', 'newest'));
});

test('of two notifications in the tray, only the opened one is reported', async () => {
  const payloads = await listen();
  mockTray = [notify('newest', 2)];
  await comeBack(notify('opened', 1));
  await comeBack();
  expect(payloads).toEqual(shown('opened'));
});

test('the notification that started the app is reported once, even if Android restarts the app with it', async () => {
  const start = { notification: notify('start', 1) };
  mockLastResponse = start;
  expect(await listen()).toEqual(shown('start'));
  expect(await listen()).toEqual([]);
  mockLastResponse = start;
  expect(await listen()).toEqual([]);
});
