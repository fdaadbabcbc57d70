import { runFeature } from '@/access/testing';
import type { MockResponses } from '@/core/backend/testing';
import type { RootState } from '@/core/state';
import { advanceTimers } from '@/core/workers/testing';
import { getNotificationsLoading, postReadNotificationLoading } from './actions';
import { notificationsReducer } from './reducer';
import { getHomeNotifications } from './selectors';
import { actionWatcher } from './watcher';

jest.useFakeTimers();

const start = (responses: MockResponses) => {
  const app = runFeature(responses, { notifications: notificationsReducer }, actionWatcher);
  const notifications = () => app.getState().notifications;
  const onHome = () =>
    getHomeNotifications(app.getState() as unknown as RootState).map(({ id }) => String(id));
  return { ...app, notifications, onHome };
};

const notice = (IdNotifica: string, CodiceArgomentoNotifica: string, more = {}) => ({
  IdNotifica,
  CodiceArgomentoNotifica,
  DataNotifica: '2026-03-01',
  ...more,
});

const list = [
  notice('A', '00'),
  notice('B', '11', { DataNotifica: '2026-02-28' }),
  notice('C', '00'),
  notice('D', '14', { Titolo: 'DICHIARAZIONI fiscali' }),
  notice('E', '28'),
];

test.each([
  ['one weather alert', list, 'ABD'],
  ['none that is read', list.map((item) => ({ ...item, NotificaLetta: item.IdNotifica < 'D' })), 'DE'],
  ['no alert', list.filter(({ CodiceArgomentoNotifica }) => CodiceArgomentoNotifica !== '00'), 'BDE'],
])('Home shows three notifications at most, %s', async (_, data, ids) => {
  const { dispatch, onHome } = start({ GetNotifiche: { data } });
  dispatch(getNotificationsLoading());
  await advanceTimers();
  expect(onHome().join('')).toBe(ids);
});

test('notifications are grouped by date in the order of the list, and some are pressable', async () => {
  const { dispatch, notifications } = start({ GetNotifiche: { data: list } });
  dispatch(getNotificationsLoading());
  await advanceTimers();
  expect(notifications().sectionNotifications.map(({ data }) => data.map(({ id }) => id).join(''))).toEqual([
    'ACDE',
    'B',
  ]);
  expect(notifications().items.flatMap(({ id, isEnabled }) => (isEnabled ? id : []))).toEqual(['D', 'E']);
});

test('after an error the last list stays, and the loading state ends', async () => {
  const reply = jest.fn().mockReturnValueOnce({ data: list }).mockReturnValue({ status: 500 });
  const { dispatch, notifications } = start({ GetNotifiche: reply });
  dispatch(getNotificationsLoading());
  await advanceTimers();
  dispatch(getNotificationsLoading());
  expect(notifications().load).toBe(true);
  await advanceTimers();
  expect(notifications()).toMatchObject({ load: false, error: true });
  expect(notifications().items).toHaveLength(list.length);
});

test('a dismissed notification stays dismissed when an older list arrives; if the request fails, it is shown again', async () => {
  let isRefused = false;
  const { dispatch, onHome } = start({
    GetNotifiche: { data: list },
    ContrassegnaNotificaComeLetta: () => ({ data: { Success: !isRefused } }),
  });
  const load = () => dispatch(getNotificationsLoading());
  load();
  await advanceTimers();

  load();
  dispatch(postReadNotificationLoading('B'));
  expect(onHome()).toEqual(['A', 'D', 'E']);
  await advanceTimers();
  expect(onHome()).toEqual(['A', 'D', 'E']);

  isRefused = true;
  dispatch(postReadNotificationLoading('D'));
  await advanceTimers();
  expect(onHome()).toEqual(['A', 'E']);
  load();
  await advanceTimers();
  expect(onHome()).toEqual(['A', 'D', 'E']);
});
