import type * as Phone from './push';

const mockListed: object[] = [];
const mockListen = () => ({ remove: () => {} });

jest.mock('expo-notifications', () => ({
  setNotificationHandler: () => {},
  addNotificationReceivedListener: mockListen,
  addNotificationResponseReceivedListener: mockListen,
  getPresentedNotificationsAsync: async () => [...mockListed],
}));

const { onNotice } = jest.requireActual<typeof Phone>('./push.ts');

const list = (title: string, date: number) =>
  mockListed.push({ date, request: { content: { title, body: '' }, trigger: null } });

const comeBack = async () => {
  document.dispatchEvent(new Event('visibilitychange'));
  await new Promise((done) => setTimeout(done));
};

test('back in the app, the customer hears of the newest notice that came meanwhile, not of old ones', async () => {
  const titles: (string | null)[] = [];
  list('yesterday', 1);
  onNotice(({ title }) => titles.push(title));
  await comeBack();
  expect(titles).toEqual([]);

  list('newest', 3);
  list('older', 2);
  await comeBack();
  await comeBack();
  expect(titles).toEqual(['newest']);
});
