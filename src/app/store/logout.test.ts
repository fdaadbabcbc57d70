import { fireEvent, getByText, queryByText } from '@testing-library/dom';
import type { UnknownAction } from 'redux';
import { getUserByUserCodeSuccessAction } from '@/access/actions/customer';
import { getLoginUrlLoading, postLoginLoading, postLoginSuccess } from '@/access/actions/login';
import {
  changePasswordLoadingAction,
  editUserProfileLoadingAction,
  resetPasswordLoadingAction,
} from '@/access/actions/profile';
import { UserModel } from '@/access/models/user';
import { checkRegistrationStatusByInsuranceLoadingAction } from '@/access/registration/actions';
import { idToken } from '@/access/testing';
import { mockEndpoints, getPayload, type MockResponse, respondAfter } from '@/core/backend/testing';
import { getMockDataLoadingAction } from '@/core/demo/actions';
import { postEncryptLoading } from '@/core/encryption/actions';
import { mockNavigator } from '@/core/navigation/testing';
import { doLogout, doLogoutLoading } from '@/core/session';
import { runWorkers, advanceTimers } from '@/core/workers/testing';
import {
  getNotificationsConfigsSuccessAction,
  setNotificationStatusAction,
} from '@/home/notifications/actions';
import { readNotificationsConfig } from '@/home/notifications/models/notificationsConfig';
import { mockDevice } from '@/platform/testing';
import { tooltipsIncrementFlowStepAction } from '@/ui/tour/actions';
import { demoFile } from '../demo/testing';
import { rootReducer } from './rootReducer';
import { rootWatcher } from './rootWatcher';

const AGENT = 'A100001';
const CALL = 100;
const LONGEST = 1500;

const later = (reply: MockResponse) => () => respondAfter(CALL, reply);

const mockSlowBackend = () =>
  mockEndpoints({
    loginEndpoint: later({ data: { url: 'https://id.example/token' } }),
    '/token': later({ data: { id_token: idToken({ cvnrole: 'g_ostreviacvn_assicurati' }) } }),
    GetCodiceClienteByCodiceUtenteLogin: later({ data: ['77'] }),
    GetClienteByCodiceCliente: later({ data: { CodiceCliente: '77' } }),
    EncryptAES: later({ data: { Result: 'encrypted' } }),
    'agents-cvn': later(demoFile([AGENT])),
    'data-cvn': later(demoFile({})),
    '': later({ data: { Success: true } }),
  });

/** Actions of a complete logout. */
const logout = ['DO_LOGOUT_SUCCESS', 'GET_LOGIN_URL_LOADING', 'GET_LOGIN_URL_SUCCESS'];

const onEncrypted = jest.fn();

beforeEach(() => {
  jest.useFakeTimers();
  mockDevice({ biometry: 'TouchID' });
  mockSlowBackend();
});

afterEach(() => mockDevice({}));

test.each<[string, UnknownAction]>([
  [
    'a login and the requests after it',
    postLoginLoading({ username: 'a@b.it', password: 'secret', mfa: false }),
  ],
  ['a change of the password', changePasswordLoadingAction({ OldPwd: 'a', NewPwd: 'b' })],
  [
    "an agent's demo of the recovery",
    resetPasswordLoadingAction({ Email: AGENT, CodiceFiscale: AGENT, isTest: AGENT }),
  ],
  ['a sign-up', checkRegistrationStatusByInsuranceLoadingAction('toRegister', {})],
  ['an encryption', postEncryptLoading('text', onEncrypted)],
  ['a demo', getMockDataLoadingAction({ agentId: AGENT })],
])('a logout cancels %s at every step', async (_, begin) => {
  for (let moment = 0; moment < LONGEST; moment += CALL / 2) {
    const { screens } = mockNavigator();
    const { dispatch, actions, types } = runWorkers(rootReducer, rootWatcher);
    dispatch(getLoginUrlLoading());
    await jest.advanceTimersByTimeAsync(CALL);
    dispatch(begin);
    await jest.advanceTimersByTimeAsync(moment);

    const offer = queryByText(document.body, 'Si');
    document.body.replaceChildren();
    [actions, screens].forEach((before) => (before.length = 0));
    onEncrypted.mockClear();
    dispatch(doLogout());
    if (offer) fireEvent.click(offer);
    await advanceTimers();

    expect(types()).toEqual(logout);
    expect(screens).toEqual([]);
    expect(document.querySelector('dialog')).toBeNull();
    expect(onEncrypted).not.toHaveBeenCalled();
  }
});

const changeAll = () => {
  const app = runWorkers(rootReducer, rootWatcher);
  [
    postLoginSuccess('id', 'Bearer', '', '', '', '', false),
    getUserByUserCodeSuccessAction(new UserModel({})),
    getNotificationsConfigsSuccessAction(readNotificationsConfig({ IdDispositivo: '1' })),
    editUserProfileLoadingAction({ AgentePersonale: 'Chiara Riva' }),
    editUserProfileLoadingAction({ IdProfessioneStandard: '0102' }),
    setNotificationStatusAction('METEO'),
    setNotificationStatusAction('LOYALTY'),
    doLogoutLoading(),
  ].forEach((action) => app.dispatch(action));
  return () => app.types().slice(app.types().indexOf('DO_LOGOUT_LOADING') + 1);
};

test('a logout waits until every change is saved', async () => {
  const sent = mockSlowBackend();
  const types = changeAll();
  expect(types()).toEqual([]);
  await advanceTimers();
  expect(types().slice(-logout.length)).toEqual(logout);

  const changes = sent.filter(({ headers }) => headers.Authorization === 'Bearer id').map(getPayload);
  const isOn = { LOYALTY: true, PROMOZIONI: false, METEO: true };
  const TipiArgomento = Object.entries(isOn).map(([Codice, Abilitato]) => ({ Codice, Abilitato }));
  for (const last of [{ IdProfessioneStandard: '0102' }, { TipiArgomento }]) {
    expect(changes).toContainEqual(expect.objectContaining(last));
  }
});

test('a logout stops waiting for a backend that does not respond, and shows a warning', async () => {
  mockEndpoints({ '': () => new Promise(() => {}) });
  const types = changeAll();
  await advanceTimers();
  expect(types()).toEqual(logout.slice(0, 2));
  getByText(document.body, 'Si è verificato un errore, si prega di riprovare più tardi');
});

test('a logout shows a warning if a switched notification topic is not saved', async () => {
  document.body.replaceChildren();
  mockEndpoints({ '': { data: { Success: false } } });
  const { dispatch, types } = runWorkers(rootReducer, rootWatcher);
  dispatch(getNotificationsConfigsSuccessAction(readNotificationsConfig({ IdDispositivo: '1' })));
  dispatch(setNotificationStatusAction('METEO'));
  dispatch(doLogoutLoading());
  await advanceTimers();
  expect(types()).toContain('DO_LOGOUT_SUCCESS');
  getByText(document.body, 'Si è verificato un errore, si prega di riprovare più tardi');
});

test('a delayed step of the tour is still shown after a logout', async () => {
  const { dispatch, types } = runWorkers(rootReducer, rootWatcher);
  dispatch(tooltipsIncrementFlowStepAction({ group: 'home', type: 'homeTutorial', delaying: true }));
  dispatch(doLogout());
  await advanceTimers();
  expect(types().filter((type) => type === 'TOOLTIPS_INCREMENT_FLOW_STEP')).toHaveLength(2);
});
