import { screen } from '@testing-library/react';
import { random } from '@/core/random';
import { canPress, goBack, openApp, press, settle, shown, type, valueOf } from '@/app/testing';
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

const answers = {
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
};

const signIn = async (different: Parameters<typeof openApp>[0] = {}) => {
  const app = await openApp({ ...answers, ...different }, '3');
  type('Email', 'sara@example.it');
  type('Password', 'segreta');
  await press('Accedi');
  return app;
};

const sendCode = async (code: string) => {
  type('Inserisci codice', code);
  await press('Invia');
};

test.each([
  ['3355550303', PHONE],
  ['+39 3355550303', PHONE],
])('the number "%s" is confirmed and enrolled with one prefix', async (number, phoneNumber) => {
  const { sentTo } = await signIn();
  type('Numero di telefono', '33555503');
  await settle();
  expect(screen.getByText('Inserisci un numero valido')).toBeTruthy();
  expect(canPress('Continua')).toBe(false);

  type('Numero di telefono', number);
  await press('Continua');
  expect(screen.getByText(phoneNumber)).toBeTruthy();
  await press('Invia');
  expect(sentTo('/v2.0/factors/smsotp')).toEqual([expect.objectContaining({ phoneNumber })]);
  expect(shown()).toBe('SmsCode');
});

test('a code has its attempts and its five minutes; another one begins both anew', async () => {
  const chance = jest.spyOn(random, 'next').mockReturnValue(0);
  const { sentTo } = await signIn({ '/v2.0/factors': { data: { count: 1, factors: [FACTOR] } } });
  expect(screen.getByText('+39*******303', { exact: false })).toBeTruthy();
  expect(screen.getByText('1000 -')).toBeTruthy();
  type('Inserisci codice', '12345');
  expect(canPress('Invia')).toBe(false);

  await sendCode('000000');
  expect(screen.getByText('Hai ancora a disposizione 2 tentativi')).toBeTruthy();
  expect(screen.getByText('Il codice inserito non è corretto')).toBeTruthy();
  expect(valueOf('Inserisci codice')).toBe('');

  // The phone slept: the clock went on, the timer did not.
  jest.setSystemTime(Date.now() + 5 * 60_000);
  await settle(1000);
  expect(screen.getByText(/Il tempo per l'autenticazione è scaduto/)).toBeTruthy();

  chance.mockReturnValue(0.5);
  await press('Richiedi nuovo codice');
  expect(sentTo(CHALLENGES)).toEqual([
    expect.objectContaining({ correlation: '1000' }),
    expect.objectContaining({ correlation: '5500' }),
  ]);
  expect(screen.getByText('Tempo residuo: 04:55 minuti')).toBeTruthy();

  await sendCode('000000');
  await sendCode('000000');
  await sendCode('000000');
  expect(screen.getByText(/Hai terminato il numero di tentativi/)).toBeTruthy();
  await press('Ho capito');
  expect(shown()).toBe('Login');
  expect(valueOf('Email')).toBe('sara@example.it');
});

test('who goes back and signs in again finds the number of the new SMS', async () => {
  const answer = jest
    .fn()
    .mockReturnValueOnce(new Promise(() => {}))
    .mockReturnValue(answers[CHALLENGES]);
  const { sentTo } = await signIn({
    '/v2.0/factors': { data: { count: 1, factors: [FACTOR] } },
    [CHALLENGES]: answer,
  });
  await goBack();
  await press('Accedi');
  expect(screen.getByText(`${sentTo(CHALLENGES)[1].correlation} -`)).toBeTruthy();
});

test('a number that was never validated is deleted before the new one is enrolled', async () => {
  const { sentTo } = await signIn({
    '/v2.0/factors': { data: { count: 1, factors: [FACTOR] } },
    '/v2.0/factors/smsotp/f1': { data: '' },
  });
  await press('Vuoi modificare il numero?');
  type('Numero di telefono', '3355550303');
  await settle();
  expect(screen.getByText('Inserisci un numero diverso dal precedente')).toBeTruthy();
  expect(canPress('Modifica')).toBe(false);

  type('Numero di telefono', '3355550404');
  await press('Modifica');
  expect(screen.getByText('Numero modificato con successo')).toBeTruthy();
  expect(sentTo('/v2.0/factors/smsotp')).toEqual([]);
  await press('Ok');
  expect(sentTo('/v2.0/factors/smsotp')).toEqual([expect.objectContaining({ phoneNumber: '+393355550404' })]);
  expect(shown()).toBe('SmsCode');
  await goBack();
  expect(shown()).toBe('Login');
});
