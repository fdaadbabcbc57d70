import { runFeature } from '@/access/testing';
import { type MockResponses, getPayload } from '@/core/backend/testing';
import { advanceTimers } from '@/core/workers/testing';
import {
  getNotificationsConfigsLoadingAction,
  getNotificationsConfigsSuccessAction,
  setNotificationStatusAction,
} from './actions';
import { GET_NOTIFICATIONS_CONFIGS_ERROR } from './actionTypes';
import { getNotificationByCode, readNotificationsConfig } from './models/notificationsConfig';
import { notificationsReducer } from './reducer';
import { actionWatcher } from './watcher';

jest.useFakeTimers();

const start = (responses: MockResponses) => {
  const app = runFeature(responses, { notifications: notificationsReducer }, actionWatcher);
  return { ...app, notifications: () => app.getState().notifications };
};

const device = (IdDispositivo: string, ...topics: [Codice: string, Abilitato?: boolean][]) => ({
  IdDispositivo,
  ConfigurazioneArgomentoNotifica: topics.map(([Codice, Abilitato]) => ({ Codice, Abilitato })),
});

const THIS = 'preview-device';

test('a topic switches at once, and back if the request fails', async () => {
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
  await advanceTimers();
  expect(sent).toEqual([]);

  dispatch(getNotificationsConfigsLoadingAction());
  dispatch(getNotificationsConfigsLoadingAction());
  await advanceTimers();
  expect(sent).toHaveLength(1);
  expect(shown()).toEqual([false, false, true]);
  expect(getNotificationByCode('meteo', notifications().notificationsConfig)?.status).toBe(true);

  toggle();
  expect(shown()).toEqual([false, false, false]);
  await advanceTimers();
  expect(getPayload(sent[1])).toMatchObject({
    IdHardwareDispositivo: THIS,
    DispositivoAbilitatoNotifiche: true,
    TipiArgomento: ['LOYALTY', 'PROMOZIONI', 'METEO'].map((Codice) => ({ Codice, Abilitato: false })),
  });
  expect(sent).toHaveLength(3);

  toggle();
  expect(shown()).toEqual([false, false, false]);
  await advanceTimers();
  expect(shown()).toEqual([false, false, true]);
  expect(notifications().loadConfig).toBe(false);
});

test.each<[string, responses: boolean[], isOn: boolean[]]>([
  ['the second request fails', [true, false], [true, false]],
  ['only the first request fails, and the second repeats its change', [false, true], [false, false]],
])('two topics are switched off quickly: %s', async (_, responses, isOn) => {
  let isBusy = false;
  const { dispatch, notifications } = start({
    GetDatiDispositivoByCliente: () => new Promise(() => {}),
    AbilitazioneArgomentiNotifica: async () => {
      expect(isBusy).toBe(false);
      isBusy = true;
      await new Promise((resolve) => setTimeout(resolve, 100));
      isBusy = false;
      return { data: { Success: responses.shift() } };
    },
  });
  const config = readNotificationsConfig(device(THIS, ['LOYALTY', true], ['METEO', true]));
  dispatch(getNotificationsConfigsSuccessAction(config));
  dispatch(setNotificationStatusAction('METEO'));
  dispatch(setNotificationStatusAction('LOYALTY'));
  await advanceTimers();
  const { notificationsConfig, notificationsConfigToBePosted: shown } = notifications();
  expect(shown).toBe(notificationsConfig);
  expect(['LOYALTY', 'METEO'].map((code) => getNotificationByCode(code, shown)?.status)).toEqual(isOn);
});

test('loading the topics does not undo a change that is being saved', async () => {
  const { dispatch, notifications } = start({
    GetDatiDispositivoByCliente: { data: { Dispositivi: [device(THIS, ['METEO', true])] } },
    AbilitazioneArgomentiNotifica: () => new Promise(() => {}),
  });
  const load = () => dispatch(getNotificationsConfigsLoadingAction());
  load();
  await advanceTimers();
  dispatch(setNotificationStatusAction('METEO'));
  load();
  await advanceTimers();
  const { notificationsConfig, notificationsConfigToBePosted } = notifications();
  const isOn = [notificationsConfig, notificationsConfigToBePosted].map(
    (config) => getNotificationByCode('METEO', config)?.status,
  );
  expect(isOn).toEqual([true, false]);
});

test('an unknown device ends the loading state without an alert', async () => {
  const { dispatch, notifications, types } = start({ GetDatiDispositivoByCliente: { data: {} } });
  dispatch(getNotificationsConfigsLoadingAction());
  expect(notifications().loadConfig).toBe(true);
  await advanceTimers();
  expect(notifications().loadConfig).toBe(false);
  expect(types()).not.toContain(GET_NOTIFICATIONS_CONFIGS_ERROR);
});
