import { act, fireEvent, screen } from '@testing-library/react';
import { canPress, goBack, openApp, press, advanceTimers, getCurrentScreen, type } from '@/app/testing';
import type { MockResponse } from '@/core/backend/testing';
import { doLogout } from '@/core/session';
import { secureStorage } from '@/platform/secureStorage';
import { storage } from '@/platform/storage';
import { setVisibility } from '@/platform/testing';

const TOKEN = '/token';

afterEach(() => {
  jest.restoreAllMocks();
  localStorage.clear();
});

test.each([
  ['', '', false],
  ['anna@example.it', '   ', false],
  ['anna@example', 'segreta', false],
  ['anna@example.it', 'segreta', true],
  ['A123456', 'segreta', false],
  ['A123456', 'A123456', true],
])('"%s" with the password "%s" can sign in: %s', async (email, password, expected) => {
  const { types } = await openApp({});
  const field = type('Email', email);
  type('Password', password);
  expect(canPress('Accedi')).toBe(expected);
  fireEvent.keyDown(field, { key: 'Enter' });
  expect(types().includes('POST_LOGIN_LOADING')).toBe(expected);
});

/** Opens the login screen while the request for the login URL fails. */
const openDeadLogin = async () => {
  const loginEndpoint = jest.fn<MockResponse, []>(() => ({ status: 500 }));
  const { dispatch } = await openApp({ loginEndpoint });
  const heal = () => loginEndpoint.mockReturnValue({ data: { url: 'https://id.example/v1.0/token' } });
  return { dispatch, heal, calls: () => loginEndpoint.mock.calls.length };
};

const errors = () => screen.queryAllByText('Si è verificato un errore, riprova più tardi').length;

test.each([
  ['the error is closed', () => press('Ho capito')],
  ['the connection returns', () => act(async () => window.dispatchEvent(new Event('online')))],
  [
    'the app comes to the front',
    () => act(async () => document.dispatchEvent(new Event('visibilitychange'))),
  ],
])('a missing login URL shows one error, and is requested again when %s', async (_, happen) => {
  const { heal, calls } = await openDeadLogin();
  expect(errors()).toBe(1);
  expect(screen.getByLabelText('Email')).toHaveProperty('readOnly', true);

  const asked = calls();
  await happen();
  await advanceTimers();
  expect(calls()).toBe(2 * asked);
  expect(errors()).toBe(1);

  heal();
  await happen();
  await advanceTimers();
  if (errors() > 0) await press('Ho capito');
  expect(calls()).toBe(2 * asked + 1);
  expect(canPress('Registrati')).toBe(true);
});

test('a missing login URL shows no error during a sign-up, and is requested again after it', async () => {
  const { dispatch, heal } = await openDeadLogin();
  await act(async () => dispatch(doLogout(true)));
  await advanceTimers();
  expect(getCurrentScreen()).toBe('ChooseInsuranceRegistrationType');
  expect(errors()).toBe(0);
  heal();
  await goBack();
  expect(canPress('Registrati')).toBe(true);
});

const storeCredentials = async () => {
  await storage.setItem('biometricAuth', 'filled');
  jest.spyOn(secureStorage, 'getSupportedBiometryType').mockResolvedValue('Fingerprint');
  return jest
    .spyOn(secureStorage, 'getGenericPassword')
    .mockResolvedValue({ username: 'anna@example.it', password: 'segreta' });
};

test('stored credentials sign in automatically at startup, and never after a logout', async () => {
  const read = await storeCredentials();
  const { dispatch, requestsTo } = await openApp({
    [TOKEN]: { status: 400, data: { error_description: 'CSIAQ0264E' } },
  });
  expect(requestsTo(TOKEN)).toEqual([expect.objectContaining({ username: 'anna@example.it' })]);
  expect(screen.getByText('Username/password errate, controlla i tuoi dati.')).toBeTruthy();
  await press('Ho capito');

  await act(async () => dispatch(doLogout()));
  await advanceTimers();
  expect(read).toHaveBeenCalledTimes(1);
});

test('the biometric prompt waits for the return to the app, and opens again if the phone drops it', async () => {
  const read = (await storeCredentials()).mockReturnValue(new Promise(() => {}));
  const returnToApp = () => act(async () => setVisibility('visible'));
  setVisibility('hidden');
  await openApp({});
  expect(read).not.toHaveBeenCalled();

  await returnToApp();
  const button = screen.getByLabelText('Accedi con la biometria');
  for (const prompts of [1, 2]) {
    fireEvent.click(button);
    fireEvent.click(button);
    await advanceTimers();
    expect(read).toHaveBeenCalledTimes(prompts);
    await returnToApp();
  }
});
