import { fireEvent, getByText } from '@testing-library/dom';
import type { MockResponse } from '@/core/backend/testing';
import { mockNavigator } from '@/core/navigation/testing';
import { secureStorage } from '@/platform/secureStorage';
import { mockDevice } from '@/platform/testing';
import { postLoginLoading, type LoginCredentials } from '../actions/login';
import { authInitialState } from '../state';
import { idToken, TOKEN_URL, runAccess } from '../testing';

const roles = { '1': 'g_ostreviacvn_assicurati', '3': 'g_ostrevialsn_assicurati' };

const tokens = (...cvnrole: string[]) => ({
  data: {
    id_token: idToken({ cvnrole }),
    token_type: 'Bearer',
    access_token: 'access',
    refresh_token: 'refresh',
  },
});

const refusal = (error_description: string) => ({ status: 400, data: { error_description } });

const typed: LoginCredentials = { username: 'anna@example.it', password: 'è 100% mia', mfa: true };

interface Login {
  company?: '1' | '3';
  biometry?: 'TouchID';
  reply?: MockResponse;
  factorsUrl?: string;
  credentials?: Partial<LoginCredentials>;
  callback?: () => void;
}

const signIn = async ({
  company = '1',
  biometry,
  reply,
  factorsUrl = 'https://id.example',
  ...login
}: Login) => {
  mockDevice({ company, biometry });
  const { screens } = mockNavigator();
  const app = runAccess(
    {
      '/token': reply ?? tokens(roles[company]),
      GetCodiceClienteByCodiceUtenteLogin: { data: ['77'] },
    },
    {
      loginUrl: { url: TOKEN_URL, headers: { 'Content-Type': 'application/x-www-form-urlencoded' } },
      mfa: { ...authInitialState.mfa, baseUrl: factorsUrl },
    },
  );
  app.dispatch(postLoginLoading({ ...typed, ...login.credentials }, login.callback));
  await jest.advanceTimersByTimeAsync(0);
  return { ...app, screens };
};

beforeEach(() => jest.useFakeTimers());

afterEach(() => {
  mockDevice({});
  localStorage.clear();
  document.body.replaceChildren();
});

test.each<[string, Login, string[]]>([
  ['a customer of Corvena', {}, ['POST_LOGIN_SUCCESS', 'GET_USER_BY_CODE_USER_LOADING']],
  ['a customer of Lusenta', { company: '3' }, ['POST_LOGIN_SUCCESS', 'GET_ENROLLMENTS_LOADING']],
  [
    'a reviewer of the app stores',
    { company: '3', credentials: { username: 'Revisore.Apple@example.it' } },
    ['POST_LOGIN_SUCCESS', 'GET_USER_BY_CODE_USER_LOADING'],
  ],
  ['an agent', { credentials: { username: 'A112345', password: 'A112345' } }, ['GET_MOCK_DATA_LOADING']],
])('%s signs in', async (_, login, expected) => {
  const { types } = await signIn(login);
  expect(types().slice(1, 1 + expected.length)).toEqual(expected);
});

const LATER = 'Si è verificato un errore, riprova più tardi';

test.each<[string, Login, string | undefined]>([
  [
    'a wrong password',
    { reply: refusal('CSIAQ0276E CSIAQ0264E') },
    'Username/password errate, controlla i tuoi dati.',
  ],
  [
    'a locked account',
    { reply: refusal('CSIAQ0276E') },
    "L'account è stato bloccato, riprova tra 60 minuti.",
  ],
  ['a failing provider', { reply: { status: 401 } }, LATER],
  ['a customer of the other company', { reply: tokens(roles['3']) }, 'Registrati per accedere'],
  ['a token without roles', { reply: { data: { id_token: idToken({}) } } }, undefined],
  ['a response without a token', { reply: { data: {} } }, undefined],
  ['a missing mfa URL', { company: '3', factorsUrl: '' }, 'Si è verificato un errore\nriprova più tardi.'],
])('rejects %s and stores nothing', async (_, login, title) => {
  const { types, screens, sent, auth } = await signIn(login);
  expect(sent).toHaveLength(1);
  expect(types().slice(1)).toEqual(['POST_LOGIN_ERROR']);
  expect(screens).toEqual([{ name: 'Error', params: { title } }]);
  expect(auth()).toMatchObject({ loadLogin: false });
  expect(auth().token).toBeUndefined();
});

test.each<[string, MockResponse, boolean]>([
  ['right', tokens(), true],
  ['wrong', refusal('CSIAQ0264E'), false],
  ['not confirmed', { data: '' }, false],
])('testing credentials that are %s does not sign in', async (_, reply, isRight) => {
  const callback = jest.fn();
  const test = { reply, credentials: { test: true }, callback };
  const { types, screens, auth } = await signIn(test);
  expect(callback).toHaveBeenCalledTimes(isRight ? 1 : 0);
  expect(types().slice(1)).toEqual(isRight ? [] : ['POST_LOGIN_ERROR']);
  expect(screens).toHaveLength(isRight ? 0 : 1);
  expect(auth().token).toBeUndefined();
});

test('a login succeeds even if the biometrics fail', async () => {
  jest.spyOn(secureStorage, 'getSupportedBiometryType').mockRejectedValueOnce(new Error('no sensor'));
  expect((await signIn({})).auth().clientCode).toBe('77');
});

test('no second login starts during the biometrics alert, and the password is cleared after it', async () => {
  const { dispatch, sent, auth, actions } = await signIn({ biometry: 'TouchID' });
  expect(auth().pwd).toBe('%C3%A8%20100%25%20mia');

  dispatch(postLoginLoading(typed));
  await jest.advanceTimersByTimeAsync(0);
  expect(sent).toHaveLength(1);

  fireEvent.click(getByText(document.body, 'No'));
  await jest.advanceTimersByTimeAsync(0);
  expect(auth()).toMatchObject({ clientCode: '77', email: undefined, pwd: undefined });
  expect(actions[0]).toMatchObject({ payload: { username: '', password: '' } });
  expect(auth().loginUrl?.headers).toEqual({ 'Content-Type': 'application/x-www-form-urlencoded' });
});
