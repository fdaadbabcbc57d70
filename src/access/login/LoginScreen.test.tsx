import { act, screen } from '@testing-library/react';
import { doLogout } from '@/core/session';
import { secureStorage } from '@/platform/secureStorage';
import { storage } from '@/platform/storage';
import { canPress, openApp, press, settle, type } from '@/app/testing';

const TOKEN = '/token';

afterEach(() => localStorage.clear());

test.each([
  ['', '', false],
  ['anna@example.it', '   ', false],
  ['anna@example', 'segreta', false],
  ['anna@example.it', 'segreta', true],
  ['A123456', 'segreta', false],
  ['A123456', 'A123456', true],
])('"%s" with the password "%s" can sign in: %s', async (email, password, expected) => {
  await openApp({});
  type('Email', email);
  type('Password', password);
  expect(canPress('Accedi')).toBe(expected);
});

test('without a login address the customer is told, and the screen waits', async () => {
  await openApp({ loginEndpoint: { status: 500 } });
  expect(screen.getByText('Si è verificato un errore, riprova più tardi')).toBeTruthy();
  await press('Ho capito');
  expect(canPress('Registrati')).toBe(false);
  expect(screen.getByLabelText('Email')).toHaveProperty('readOnly', true);
});

test('stored credentials sign in by themselves at the start, and never after a logout', async () => {
  await storage.setItem('biometricAuth', 'filled');
  const read = jest
    .spyOn(secureStorage, 'getGenericPassword')
    .mockResolvedValue({ username: 'anna@example.it', password: 'segreta' });
  jest.spyOn(secureStorage, 'getSupportedBiometryType').mockResolvedValue('Fingerprint');
  const { dispatch, sentTo } = await openApp({
    [TOKEN]: { status: 400, data: { error_description: 'CSIAQ0264E' } },
  });
  expect(sentTo(TOKEN)).toEqual([expect.objectContaining({ username: 'anna@example.it' })]);
  expect(screen.getByText('Username/password errate, controlla i tuoi dati.')).toBeTruthy();
  await press('Ho capito');

  await act(async () => dispatch(doLogout()));
  await settle();
  expect(read).toHaveBeenCalledTimes(1);
});
