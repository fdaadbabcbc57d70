import { act, fireEvent, screen } from '@testing-library/react';
import { AxiosError } from 'axios';
import {
  canPress,
  goBack,
  openApp,
  press,
  advanceTimers,
  getCurrentScreen,
  type,
  valueOf,
} from '@/app/testing';
import { respondAfter } from '@/core/backend/testing';
import { navigateBack } from '@/core/navigation/navigator';
import { random } from '@/core/random';
import { setMfaIsEnabledFromRemote } from '../actions/secondFactor';
import { idToken } from '../testing';

const PHONE = '+393355550303';
const FACTOR = {
  id: 'f1',
  type: 'smsotp',
  enabled: true,
  validated: false,
  attributes: { phoneNumber: PHONE },
};

const CHALLENGES = '/f1/verifications';
const VERIFICATION = '/verifications/c1';

const responses = {
  '/token': {
    data: {
      id_token: idToken({ cvnrole: 'g_ostrevialsn_assicurati' }),
      token_type: 'Bearer',
      access_token: 'a',
      refresh_token: 'r',
    },
  },
  '/v2.0/factors': { data: { count: 0, factors: [] } },
  '/v2.0/factors/smsotp': { data: FACTOR },
  [CHALLENGES]: { data: { id: 'c1', phoneNumber: PHONE, retries: 3 } },
  [VERIFICATION]: { status: 400 },
  GetCodiceClienteByCodiceUtenteLogin: { data: ['77'] },
};

const signIn = async (different: Parameters<typeof openApp>[0] = {}) => {
  const app = await openApp({ ...responses, ...different }, '3');
  type('Email', 'sara@example.it');
  type('Password', 'segreta');
  await press('Accedi');
  return app;
};

const pressBackButton = async () => {
  fireEvent.keyDown(document.body, { key: 'Escape' });
  await advanceTimers();
};

const sendCode = async (code: string) => {
  type('Inserisci codice', code);
  await press('Invia');
};

test.each([
  ['3355550303', PHONE],
  ['+39 3355550303', PHONE],
])('the number "%s" is confirmed and enrolled with one prefix', async (number, phoneNumber) => {
  const { requestsTo } = await signIn();
  type('Numero di telefono', '33555503');
  await advanceTimers();
  expect(screen.getByText('Inserisci un numero valido')).toBeTruthy();
  expect(canPress('Continua')).toBe(false);

  type('Numero di telefono', number);
  await press('Continua');
  expect(screen.getByText(phoneNumber)).toBeTruthy();
  await press('Invia');
  expect(requestsTo('/v2.0/factors/smsotp')).toEqual([expect.objectContaining({ phoneNumber })]);
  expect(getCurrentScreen()).toBe('SmsCode');
});

test('a code has limited attempts and five minutes; a new code resets both', async () => {
  const chance = jest.spyOn(random, 'next').mockReturnValue(0);
  const { requestsTo } = await signIn({ '/v2.0/factors': { data: { count: 1, factors: [FACTOR] } } });
  expect(screen.getByText('+39*******303', { exact: false })).toBeTruthy();
  expect(screen.getByText('1000 -')).toBeTruthy();
  type('Inserisci codice', '12345');
  expect(canPress('Invia')).toBe(false);

  expect(document.activeElement?.getAttribute('aria-label')).toBe('Inserisci codice');
  await sendCode('000000');
  expect(document.activeElement?.getAttribute('aria-label')).toBe('Inserisci codice');
  expect(screen.getByText('Hai ancora a disposizione 2 tentativi')).toBeTruthy();
  expect(screen.getByText('Il codice inserito non è corretto')).toBeTruthy();
  expect(valueOf('Inserisci codice')).toBe('');

  // The phone was asleep: the clock moved on, the timer didn't.
  jest.setSystemTime(Date.now() + 5 * 60_000);
  await advanceTimers(1000);
  expect(screen.getByText(/Il tempo per l'autenticazione è scaduto/)).toBeTruthy();

  chance.mockReturnValue(0.5);
  await press('Richiedi nuovo codice');
  expect(requestsTo(CHALLENGES)).toEqual([
    expect.objectContaining({ correlation: '1000' }),
    expect.objectContaining({ correlation: '5500' }),
  ]);
  expect(screen.getByText('Tempo residuo: 04:55 minuti')).toBeTruthy();

  await sendCode('000000');
  await sendCode('000000');
  await sendCode('000000');
  expect(screen.getByText(/Hai terminato il numero di tentativi/)).toBeTruthy();
  await press('Ho capito');
  expect(getCurrentScreen()).toBe('Login');
  expect(valueOf('Email')).toBe('sara@example.it');
});

const withNumber = { '/v2.0/factors': { data: { count: 1, factors: [FACTOR] } } };

test.each([
  ['by the header', withNumber, goBack],
  ['by the button of the phone', withNumber, () => act(async () => navigateBack())],
  ['without a number', {}, () => act(async () => navigateBack())],
  ['after an error', { '/v2.0/factors': { status: 500 } }, () => press('Ho capito')],
])(
  'a login that is cancelled before the code is entered is reset completely: %s',
  async (_, response, leave) => {
    const { getState } = await signIn(response);
    expect(getState().auth.token).toBe(`Bearer ${responses['/token'].data.id_token}`);
    await leave();
    await advanceTimers();
    expect(getState().auth.token).toBeUndefined();
    await press('Accedi');
    expect(getState().auth.token).toBeTruthy();
  },
);

test.each([
  ['after the SMS', withNumber['/v2.0/factors']],
  ['before the SMS', () => respondAfter(60_000, { status: 500 })],
])('if codes are switched off %s, Home opens and loads', async (_, factors) => {
  const { dispatch, requestsTo } = await signIn({ '/v2.0/factors': factors });
  expect(requestsTo('GetCodiceClienteByCodiceUtenteLogin')).toEqual([]);
  await act(async () => dispatch(setMfaIsEnabledFromRemote(false)));
  await advanceTimers(200_000);
  expect(requestsTo('GetCodiceClienteByCodiceUtenteLogin')).toHaveLength(1);
  expect(getCurrentScreen()).toBe('Home');
});

test('the number of the SMS is removed from a code only if both are entered at once', async () => {
  jest.spyOn(random, 'next').mockReturnValue(0);
  await signIn(withNumber);
  const enter = (text: string) => {
    type('Inserisci codice', text);
    return valueOf('Inserisci codice');
  };
  expect(['1000567890', '1000-567890', '1000 567890'].map(enter)).toEqual(Array(3).fill('567890'));
  expect(['1000', '100056', '1000567'].map(enter)).toEqual(['1000', '100056', '100056']);
});

test('a second login shows the number of the new SMS', async () => {
  const respond = jest
    .fn()
    .mockReturnValueOnce(new Promise(() => {}))
    .mockReturnValue(responses[CHALLENGES]);
  const { requestsTo } = await signIn({
    '/v2.0/factors': { data: { count: 1, factors: [FACTOR] } },
    [CHALLENGES]: respond,
  });
  await goBack();
  await press('Accedi');
  expect(screen.getByText(`${requestsTo(CHALLENGES)[1].correlation} -`)).toBeTruthy();
});

const changeNumber = async (different: Parameters<typeof openApp>[0] = {}) => {
  const app = await signIn({ ...withNumber, '/v2.0/factors/smsotp/f1': { data: '' }, ...different });
  await press('Vuoi modificare il numero?');
  type('Numero di telefono', '3355550303');
  await advanceTimers();
  expect(screen.getByText('Inserisci un numero diverso dal precedente')).toBeTruthy();
  expect(canPress('Modifica')).toBe(false);

  type('Numero di telefono', '335 555 0404');
  await press('Modifica');
  expect(screen.getByText('Numero modificato con successo')).toBeTruthy();
  expect(app.requestsTo('/v2.0/factors/smsotp')).toEqual([]);
  return app;
};

test.each([
  ['its button', () => press('Ok')],
  ["the phone's back button", () => pressBackButton()],
])('a number that was never validated is deleted, and %s enrolls the new one', async (_, leave) => {
  const { requestsTo } = await changeNumber();
  await leave();
  expect(requestsTo('/v2.0/factors/smsotp')).toEqual([
    expect.objectContaining({ phoneNumber: '+393355550404' }),
  ]);
  expect(getCurrentScreen()).toBe('SmsCode');
  await goBack();
  expect(getCurrentScreen()).toBe('Login');
});

test('a number counts as deleted even if the response is lost', async () => {
  const respond = jest
    .fn()
    .mockRejectedValueOnce(new AxiosError('Network Error'))
    .mockReturnValue({ status: 404 });
  await changeNumber({ '/v2.0/factors/smsotp/f1': respond });
});

test('after a failed enrollment the number can be entered again, and going back opens the login', async () => {
  await changeNumber({ '/v2.0/factors/smsotp': { status: 400 } });
  await press('Ok');
  expect(screen.getByText(/errore durante la registrazione del numero/)).toBeTruthy();
  await goBack();
  expect(getCurrentScreen()).toBe('Login');
});
