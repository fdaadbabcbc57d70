import { act, renderHook } from '@testing-library/react';
import { remoteConfiguration } from '@/platform/thirdParty/remoteConfiguration';
import { ConfType } from './remoteGroups';
import { useRemoteConfig } from './useRemoteConfig';
import { reloadActiveValues } from './activeValues';

const serve = (values: Record<string, unknown> | Error) => {
  global.fetch = jest.fn(async () => {
    if (values instanceof Error) throw values;
    return { ok: true, text: async () => JSON.stringify(values) } as Response;
  });
};

const mount = (groups?: ConfType[]) => renderHook(() => useRemoteConfig(groups)).result;

const fetchNow = async (values: Record<string, unknown> | Error) => {
  serve(values);
  const gate = mount();
  await act(() => gate.current.fetchAndActivate());
  return gate;
};

beforeEach(() => {
  localStorage.clear();
  return reloadActiveValues();
});

test('at the first start everything is on; new values update the mounted screens', async () => {
  const services = mount([ConfType.services]);
  const isOn = (key: string) => services.current.checkConfigurationStatus(key);
  expect(['rimborso', 'btn_telemedicina'].map(isOn)).toEqual([true, true]);

  const gate = await fetchNow({
    avvio_app: 'disabled',
    build_version: 12,
    telemedicina: 'enabled',
    rimborso: 'disabled',
    btn_medvola: 'true',
    btn_telemedicina: 'false',
    chat_operatore: 'enabled',
  });
  expect(gate.current.configValues).toMatchObject({ avvio_app: 'disabled', build_version: '12' });
  const switches = {
    telemedicina: true,
    rimborso: false,
    btn_medvola: true,
    btn_telemedicina: false,
    // Never set; in another group; not a remote key.
    btn_rimborso_salute: false,
    chat_operatore: false,
    unknown: true,
  };
  expect(Object.fromEntries(Object.keys(switches).map((key) => [key, isOn(key)]))).toEqual(switches);
});

test("a new switch is on after an app update, even if the service doesn't have it yet", async () => {
  jest.spyOn(remoteConfiguration, 'readAll').mockResolvedValueOnce({ rimborso: 'disabled' });
  const services = mount([ConfType.services]);
  await act(reloadActiveValues);
  const { checkConfigurationStatus } = services.current;
  expect(['rimborso', 'telemedicina'].map(checkConfigurationStatus)).toEqual([false, true]);
});

test.each([
  ['no value', {}, true],
  ['an empty value', { autenticazione_due_fattori: '' }, true],
  ['only its default', { autenticazione_due_fattori: 'autenticazione_due_fattori' }, true],
  ['another word than yes or no', { autenticazione_due_fattori: 'enabled' }, true],
  ['a no', { autenticazione_due_fattori: false }, false],
  ['no service', new Error('offline'), true],
])('only an explicit no turns MFA off: %s', async (_, values, isOn) => {
  expect((await fetchNow(values)).current.mfaIsEnabled).toBe(isOn);
});

test.each(['{show', 'null'])('the invalid message %s is ignored', async (text) => {
  const { current } = await fetchNow({ info_message_saves: '{"show":true}', info_message_oblio: text });
  expect(current.infoSavesMessage).toEqual({ show: true });
  expect(current.infoOblioMessage).toBeUndefined();
});
