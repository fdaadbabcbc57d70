import { AxiosError } from 'axios';
import { getUrl, type MockResponse, respondAfter } from '@/core/backend/testing';
import { navigateAfterLoading } from '@/core/navigation/loadingModal';
import { navigateBack } from '@/core/navigation/navigator';
import { mockNavigator } from '@/core/navigation/testing';
import { DO_LOGOUT_SUCCESS, doLogout, postRefreshTokenLoading } from '@/core/session';
import { advanceTimers } from '@/core/workers/testing';
import * as files from '@/platform/files/files';
import { shell } from '@/platform/shell';
import { mockDevice } from '@/platform/testing';
import { postRefreshTokenBackgroundLoading } from '../actions/login';
import {
  getBusinessWorkConditionsLoadingAction,
  getWorkConditionsLoadingAction,
} from '../actions/professions';
import { getAccessMedicineLoadingAction } from '../actions/profile';
import { UserModel } from '../models/user';
import { postResetUsernameLoadingAction } from '../registration/actions';
import { actionWatcher as registrationWatcher } from '../registration/watcher';
import { TOKEN_URL, runAccess } from '../testing';

const session = {
  loginUrl: { url: TOKEN_URL, headers: { 'x-provider': '1' }, parameters: { scope: 'openid' } },
  token: 'Bearer old',
  refreshToken: 'refresh-1',
  tokenType: 'Bearer',
};

const fresh = {
  data: { id_token: 'new', token_type: 'Bearer', access_token: 'access-2', refresh_token: 'refresh-2' },
};

beforeEach(() => jest.useFakeTimers());
afterEach(() => mockDevice({}));

test('a refresh sends only the refresh token and replaces the tokens', async () => {
  const { dispatch, sent, auth } = runAccess({ '/token': fresh }, session);
  dispatch(postRefreshTokenLoading());
  await advanceTimers();

  const [{ data, headers }] = sent;
  expect(JSON.parse(data)).toEqual({ grant_type: 'refresh_token', refresh_token: 'refresh-1' });
  expect(headers.get('x-provider')).toBe('1');
  expect(auth()).toMatchObject({ token: 'Bearer new', accessToken: 'access-2', refreshToken: 'refresh-2' });
  expect(auth().loginUrl).toEqual(session.loginUrl);
});

test('without a new refresh token, the next refresh sends the old one again', async () => {
  const { refresh_token: _, ...withoutRefreshToken } = fresh.data;
  const { dispatch, sent } = runAccess({ '/token': { data: withoutRefreshToken } }, session);
  for (const count of [1, 2]) {
    dispatch(postRefreshTokenLoading());
    await advanceTimers();
    expect(sent).toHaveLength(count);
    expect(JSON.parse(sent[count - 1].data).refresh_token).toBe('refresh-1');
  }
});

test('a rejected refresh does not trigger another one', async () => {
  const { dispatch, sent, types } = runAccess({ '/token': { status: 401 } }, session);
  dispatch(postRefreshTokenLoading());
  await advanceTimers();
  expect(sent).toHaveLength(1);
  expect(types()).toEqual(['POST_REFRESH_TOKEN_LOADING', 'POST_REFRESH_TOKEN_ERROR']);
});

const failOffline = () => Promise.reject(new AxiosError('Network Error'));

test.each([
  ['closes "Loading" once it has new tokens', fresh, true, ['Loading']],
  ['changes no screen if "Loading" did not open', fresh, false, []],
  ['says that the session is over', { status: 400 }, true, ['Loading', 'Error']],
  ['keeps the session without a connection', failOffline, true, ['Loading']],
  ['keeps the session if the identity provider is down', { status: 503 }, true, ['Loading']],
])('returning to the app after the session has expired %s', async (_, reply, opens, expected) => {
  const { screens, shown } = mockNavigator({ top: 'SmsCode', knows: (name) => name !== 'Loading' || opens });
  const { dispatch } = runAccess({ '/token': reply }, session);
  dispatch(postRefreshTokenBackgroundLoading());
  await advanceTimers();
  expect(screens.map(({ name }) => name)).toEqual(expected);
  expect(shown()).toBe(expected[1] ?? 'SmsCode');
});

test('a refresh without a response does not keep the customer waiting, and its late tokens count', async () => {
  let respond = () => {};
  const late = new Promise<MockResponse>((resolve) => (respond = () => resolve(fresh)));
  const { shown } = mockNavigator({ top: 'Home' });
  const { dispatch, sent, types, auth } = runAccess({ '/token': () => late, '': { status: 401 } }, session);
  dispatch(postRefreshTokenBackgroundLoading());
  await advanceTimers();
  expect(shown()).toBe('Loading');
  await advanceTimers();
  expect(shown()).toBe('Home');

  dispatch(getWorkConditionsLoadingAction());
  dispatch(postRefreshTokenBackgroundLoading());
  await advanceTimers();
  await advanceTimers();
  expect(types()).toContain('GET_WORK_CONDITIONS_ERROR');
  expect(shown()).toBe('Home');

  respond();
  await advanceTimers();
  expect(sent.filter(({ baseURL }) => baseURL === TOKEN_URL)).toHaveLength(1);
  expect(auth()).toMatchObject({ token: 'Bearer new', refreshToken: 'refresh-2' });
});

test('a refresh that gets no response is given up after a minute', async () => {
  mockNavigator();
  const { dispatch, sent } = runAccess({ '/token': () => new Promise<MockResponse>(() => {}) }, session);
  for (const requests of [1, 1, 2]) {
    dispatch(postRefreshTokenBackgroundLoading());
    await jest.advanceTimersByTimeAsync(40_000);
    expect(sent).toHaveLength(requests);
  }
});

test.each([
  ['once the session is renewed', fresh, 'Home'],
  ['above the message that the session is over', { status: 400 }, 'Error'],
])('a link that arrives during the refresh is handled %s', async (_, reply, expected) => {
  const { shown } = mockNavigator({ top: 'Home' });
  const { dispatch } = runAccess({ '/token': () => respondAfter(1000, reply) }, session);
  const openLink = jest.fn(shown);
  dispatch(postRefreshTokenBackgroundLoading());
  navigateAfterLoading(openLink);
  expect(openLink).not.toHaveBeenCalled();
  await advanceTimers();
  expect(openLink).toHaveReturnedWith(expected);
});

test('simultaneous refreshes send one request, since each invalidates the refresh token', async () => {
  mockNavigator();
  const { dispatch, sent, auth } = runAccess({ '/token': fresh }, session);
  dispatch(postRefreshTokenLoading());
  dispatch(postRefreshTokenBackgroundLoading());
  dispatch(postRefreshTokenLoading());
  await advanceTimers();
  expect(sent).toHaveLength(1);
  expect(auth().token).toBe('Bearer new');
});

test('an expired session opens one modal: other expired requests show no error meanwhile', async () => {
  const { shown } = mockNavigator({ top: 'Home' });
  const { dispatch, types } = runAccess({ '/token': { status: 400 }, '': { status: 401 } }, session);
  const alert = () => document.querySelector('dialog')?.textContent;

  dispatch(postRefreshTokenBackgroundLoading());
  dispatch(getWorkConditionsLoadingAction());
  await advanceTimers();
  dispatch(getBusinessWorkConditionsLoadingAction());
  await advanceTimers();
  expect(shown()).toBe('Error');
  expect(alert()).toBeUndefined();

  navigateBack();
  dispatch(getAccessMedicineLoadingAction());
  await advanceTimers();
  expect(alert()).toContain('La sessione è scaduta');
  expect(types().filter((type) => type === DO_LOGOUT_SUCCESS)).toHaveLength(1);
});

test('after logouts the login works again, even if clearing the device fails, and the sign-up opens as soon as possible', async () => {
  mockDevice({ os: 'ios' });
  document.cookie = 'session=of the last customer; path=/';
  jest.spyOn(shell, 'cleanUserPreferences').mockRejectedValueOnce(new Error('no'));
  const deleteCopies = jest.spyOn(files, 'deleteCopies');
  const deleteSurveys = jest.spyOn(shell, 'deleteMedalliaDatabase');
  let isLoggedOut = false;
  const { shown } = mockNavigator({ top: 'Home', knows: () => isLoggedOut });
  const { dispatch, auth } = runAccess(
    { loginEndpoint: { data: { url: 'https://verify.example/v1.0/t' } } },
    session,
  );

  dispatch(doLogout(true));
  await jest.advanceTimersByTimeAsync(100);
  expect([deleteSurveys, deleteCopies].map(({ mock }) => mock.calls.length)).toEqual([1, 1]);
  dispatch(doLogout(true));
  await jest.advanceTimersByTimeAsync(300);
  expect(auth()).toMatchObject({ loadLoginUrl: false, mfa: { baseUrl: 'https://verify.example' } });
  expect(shown()).toBe('Home');
  expect(document.cookie).toBe('');

  isLoggedOut = true;
  await advanceTimers();
  expect(shown()).toBe('ChooseInsuranceRegistrationType');
});

test.each([
  ['an expired session can not', { status: 401 }, 0],
  ['an open session can', { data: { CodiceFiscale: 'BNCNNA84D52F205K' } }, 1],
])('%s change the e-mail of the login', async (_, record, changes) => {
  mockNavigator();
  const responses = {
    '/token': { status: 400 },
    GetClienteByCodiceCliente: record,
    GetCodiceClienteByCodiceUtenteLoginCrypt: { data: { Data: 'encrypted' } },
    EncryptAES: { data: { Result: 'encrypted' } },
    DecryptAES: { data: { Result: '[]' } },
    ChangeUsernameCIAM: { data: { Success: true } },
  };
  const customer = {
    clientCode: '77',
    load: false,
    user: new UserModel({ CodiceFiscale: 'BNCNNA84D52F205K' }),
  };
  const { dispatch, sent } = runAccess(responses, { ...session, ...customer }, registrationWatcher);
  dispatch(postResetUsernameLoadingAction('new@example.it'));
  await advanceTimers();
  expect(sent.filter((call) => getUrl(call).endsWith('ChangeUsernameCIAM'))).toHaveLength(changes);
});
