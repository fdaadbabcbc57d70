import { runFeature } from '@/access/testing';
import { type Answers, fieldsOf } from '@/core/backend/testing';
import type { RootState } from '@/core/state';
import { settle } from '@/core/workers/testing';
import {
  getNotificationsConfigsLoadingAction,
  getNotificationsLoading,
  postReadNotificationLoading,
  setNotificationStatusAction,
} from './actions';
import { GET_NOTIFICATIONS_CONFIGS_ERROR } from './actionTypes';
import { getNotificationByCode } from './models/notificationsConfig';
import { notificationsReducer } from './reducer';
import { getHomeNotifications } from './selectors';
import { actionWatcher } from './watcher';

jest.useFakeTimers();

const start = (answers: Answers) => {
  const app = runFeature(answers, { notifications: notificationsReducer }, actionWatcher);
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
])('Home shows three notices at most, %s', async (_, data, ids) => {
  const { dispatch, onHome } = start({ GetNotifiche: { data } });
  dispatch(getNotificationsLoading());
  await settle();
  expect(onHome().join('')).toBe(ids);
});

test('notices of a date stand together where its first one stands, and some lead somewhere', async () => {
  const { dispatch, notifications } = start({ GetNotifiche: { data: list } });
  dispatch(getNotificationsLoading());
  await settle();
  expect(notifications().sectionNotifications.map(({ data }) => data.map(({ id }) => id).join(''))).toEqual([
    'ACDE',
    'B',
  ]);
  expect(notifications().items.flatMap(({ id, isEnabled }) => (isEnabled ? id : []))).toEqual(['D', 'E']);
});

test('a list that failed to load leaves the last one, and stops waiting', async () => {
  const reply = jest.fn().mockReturnValueOnce({ data: list }).mockReturnValue({ status: 500 });
  const { dispatch, notifications } = start({ GetNotifiche: reply });
  dispatch(getNotificationsLoading());
  await settle();
  dispatch(getNotificationsLoading());
  expect(notifications().load).toBe(true);
  await settle();
  expect(notifications()).toMatchObject({ load: false, error: true });
  expect(notifications().items).toHaveLength(list.length);
});

test('a closed notice stays closed, though a list on its way doesn’t know; one that could not be closed comes again', async () => {
  let isRefused = false;
  const { dispatch, onHome } = start({
    GetNotifiche: { data: list },
    ContrassegnaNotificaComeLetta: () => ({ data: { Success: !isRefused } }),
  });
  const load = () => dispatch(getNotificationsLoading());
  load();
  await settle();

  load();
  dispatch(postReadNotificationLoading('B'));
  expect(onHome()).toEqual(['A', 'D', 'E']);
  await settle();
  expect(onHome()).toEqual(['A', 'D', 'E']);

  isRefused = true;
  dispatch(postReadNotificationLoading('D'));
  await settle();
  expect(onHome()).toEqual(['A', 'E']);
  load();
  await settle();
  expect(onHome()).toEqual(['A', 'D', 'E']);
});

const device = (IdDispositivo: string, ...topics: [Codice: string, Abilitato?: boolean][]) => ({
  IdDispositivo,
  ConfigurazioneArgomentoNotifica: topics.map(([Codice, Abilitato]) => ({ Codice, Abilitato })),
});

const THIS = 'preview-device';

test('a topic is switched at once, and back if the backend refuses', async () => {
  const reply = jest
    .fn()
    .mockReturnValueOnce({ data: { Success: true } })
    .mockReturnValue({ data: {} });
  const { dispatch, notifications, sent } = start({
    GetDatiDispositivoByCliente: {
      data: { Dispositivi: [device('other', ['LOYALTY', true]), device(THIS, ['meteo'], ['METEO', true])] },
    },
    AbilitazioneArgomentiNotifica: reply,
  });
  const shown = () =>
    notifications().notificationsConfigToBePosted?.notifications.map(({ status }) => status);
  const toggle = () => dispatch(setNotificationStatusAction('METEO'));

  toggle();
  await settle();
  expect(sent).toEqual([]);

  dispatch(getNotificationsConfigsLoadingAction());
  dispatch(getNotificationsConfigsLoadingAction());
  await settle();
  expect(sent).toHaveLength(1);
  expect(shown()).toEqual([false, false, true]);
  expect(getNotificationByCode('meteo', notifications().notificationsConfig)?.status).toBe(true);

  toggle();
  expect(shown()).toEqual([false, false, false]);
  await settle();
  expect(fieldsOf(sent[1])).toMatchObject({
    IdHardwareDispositivo: THIS,
    DispositivoAbilitatoNotifiche: true,
    TipiArgomento: ['LOYALTY', 'PROMOZIONI', 'METEO'].map((Codice) => ({ Codice, Abilitato: false })),
  });
  expect(sent).toHaveLength(3);

  toggle();
  expect(shown()).toEqual([false, false, false]);
  await settle();
  expect(shown()).toEqual([false, false, true]);
  expect(notifications().loadConfig).toBe(false);
});

test('topics that are read while one is switched don’t switch it back', async () => {
  const { dispatch, notifications } = start({
    GetDatiDispositivoByCliente: { data: { Dispositivi: [device(THIS, ['METEO', true])] } },
    AbilitazioneArgomentiNotifica: () => new Promise(() => {}),
  });
  const load = () => dispatch(getNotificationsConfigsLoadingAction());
  load();
  await settle();
  dispatch(setNotificationStatusAction('METEO'));
  load();
  await settle();
  const { notificationsConfig, notificationsConfigToBePosted } = notifications();
  const isOn = [notificationsConfig, notificationsConfigToBePosted].map(
    (config) => getNotificationByCode('METEO', config)?.status,
  );
  expect(isOn).toEqual([true, false]);
});

test('a backend that knows nothing of this device ends the wait without an alert', async () => {
  const { dispatch, notifications, types } = start({ GetDatiDispositivoByCliente: { data: {} } });
  dispatch(getNotificationsConfigsLoadingAction());
  expect(notifications().loadConfig).toBe(true);
  await settle();
  expect(notifications().loadConfig).toBe(false);
  expect(types()).not.toContain(GET_NOTIFICATIONS_CONFIGS_ERROR);
});
