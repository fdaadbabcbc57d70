import type { MockResponse } from '@/core/backend/testing';
import { navigateTo } from '@/core/navigation/navigator';
import { Screens } from '@/core/navigation/screens';
import { mockNavigator } from '@/core/navigation/testing';
import { advanceTimers } from '@/core/workers/testing';
import {
  getEnrollmentsLoadingAction,
  getSmsChallengeInitLoadingAction,
  getSmsChallengeInitSuccessAction,
  getSmsChallengeVerifyLoadingAction,
} from '../actions/secondFactor';
import { runAccess } from '../testing';

const baseUrl = 'https://id.example';
const signedIn = {
  token: 'Bearer id',
  tokenType: 'Bearer',
  accessToken: 'access',
  refreshToken: 'refresh',
  email: 'anna@example.it',
  pwd: 'segreta',
};
const fresh = { data: { id_token: 'new', token_type: 'Bearer', access_token: 'a', refresh_token: 'r' } };
beforeEach(() => jest.useFakeTimers());
afterEach(() => document.body.replaceChildren());

const sms = { id: 'f1', type: 'smsotp', enabled: true };

test.each([
  [
    'the code screen for the first active number',
    [{ ...sms, enabled: false }, { ...sms, id: 'f2' }, sms],
    3,
    'SmsCode',
    'f2',
  ],
  [
    'the phone number screen if no number is active',
    [
      { ...sms, enabled: false },
      { ...sms, type: 'totp' },
    ],
    2,
    'PhoneNumber',
    undefined,
  ],
  ['the phone number screen if there is no number', [], 0, 'PhoneNumber', undefined],
])('mfa opens %s', async (_, factors, count, screen, id) => {
  const { screens } = mockNavigator();
  const { dispatch, auth, sent } = runAccess({ factors: { data: { factors, count } } }, signedIn);
  dispatch(getEnrollmentsLoadingAction(baseUrl));
  await advanceTimers();
  expect(screens.map(({ name }) => name)).toEqual([screen]);
  expect(auth().mfa.enrollment?.id).toBe(id);
  expect(sent[0].headers.get('Authorization')).toBe('Bearer access');
});

const verify = async (reply: MockResponse) => {
  const { shown } = mockNavigator();
  navigateTo(Screens.smsCode);
  const app = runAccess(
    { '/verifications/c1': reply, '/token': fresh, GetCodiceClienteByCodiceUtenteLogin: { data: [] } },
    signedIn,
  );
  app.dispatch(getSmsChallengeInitSuccessAction({ id: 'c1', retries: 3 }));
  app.dispatch(
    getSmsChallengeVerifyLoadingAction({ baseUrl, enrollmentId: 'f1', challengeId: 'c1', otpCode: '123456' }),
  );
  await advanceTimers();
  return { ...app, shown };
};

test.each([
  ['an empty response', { status: 204, data: '' }],
  ['a blank response', { data: null }],
  ['a record', { data: { message: 'OK', errorCode: '0' } }],
  ['a text', { data: 'The code was verified' }],
])('a code confirmed with %s signs the customer in', async (_, reply) => {
  const { auth, types } = await verify(reply);
  expect(auth().mfa).toMatchObject({ isAuth: true, challengeSms: { verify: { usedRetries: 1 } } });
  expect(types().slice(2, 4)).toEqual(['GET_SMS_CHALLENGE_VERIFY_SUCCESS', 'GET_USER_BY_CODE_USER_LOADING']);
});

test.each([
  ['a wrong code', { status: 400 }, 1, 'SmsCode'],
  ['a session that stays expired', { status: 401 }, 2, 'Login'],
  ['a web page', { data: '<!doctype html><title>Manutenzione</title>' }, 1, 'SmsCode'],
])('%s does not sign in and is not retried', async (_, reply, calls, screen) => {
  const { auth, types, sent, shown } = await verify(reply);
  expect(auth().mfa.isAuth).toBe(false);
  expect(types()).not.toContain('GET_SMS_CHALLENGE_VERIFY_SUCCESS');
  expect(sent.filter(({ url }) => url?.endsWith('c1'))).toHaveLength(calls);
  expect(shown()).toBe(screen);
});

test.each([
  ['is rejected', Screens.smsCode, { status: 500 }, ['Login', 'Error']],
  ['has no id', Screens.smsCode, { data: {} }, ['Login', 'Error']],
  ['is rejected', Screens.emailRegistration, { status: 500 }, ['Login', 'EmailRegistration']],
])('an SMS that %s while %s is open shows an error', async (_, screen, reply, expected) => {
  const { open } = mockNavigator();
  navigateTo(screen);
  const { dispatch, auth } = runAccess({ '/f1/verifications': reply }, signedIn);
  dispatch(getSmsChallengeInitLoadingAction({ baseUrl, enrollmentId: 'f1', correlationNumber: '1234' }));
  await advanceTimers();
  expect(auth().mfa.challengeSms).toEqual({ loading: false, error: true });
  expect(open.map(({ name }) => name)).toEqual(expected);
});
