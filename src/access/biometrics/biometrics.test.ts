/*
 * Tests the automatic login by biometrics, through the facade and through the hook. Secure storage
 * is replaced by the variable `kept`, while the flag that marks stored credentials goes through
 * the ordinary storage. Alerts are real dialogs in the document, which the tests read and click.
 * Device, visibility and rejected calls are simulated to reach the cases in which a login must go
 * on although nothing could be stored.
 */
import { NavigationContainer } from '@react-navigation/native';
import { fireEvent, getByText } from '@testing-library/dom';
import { act, renderHook } from '@testing-library/react';
import { secureStorage, type CredentialPair } from '@/platform/secureStorage';
import { storage } from '@/platform/storage';
import { mockDevice, setVisibility } from '@/platform/testing';
import * as alert from '@/platform/window/alert';
import { BiometricsFacade } from './biometricsFacade';
import { useBiometrics } from './useBiometrics';

const alertText = () => document.querySelector('dialog')?.textContent;
const answer = (text: string) => fireEvent.click(getByText(document.body, text));
/**
 * An empty async `act` lets pending promises and React updates finish, so that an alert is open
 * before it is read.
 */
const settle = () => act(async () => {});

let kept: CredentialPair | undefined;
const facade = BiometricsFacade.build();

/** Saves the credentials as a login does, and presses `reply` in the alert, if one opens. */
const login = async (username: string, password: string, reply?: 'Si' | 'No') => {
  // Not awaited yet: the promise stays pending until the alert is answered, so awaiting it here
  // would block the test.
  const saved = facade.saveCredentials(username, password);
  await settle();
  // Read before the answer, because the dialog may be gone afterwards. It is undefined if no alert
  // opened.
  const offer = alertText();
  if (reply) answer(reply);
  await saved;
  return offer;
};

beforeEach(() => {
  kept = undefined;
  mockDevice({ biometry: 'FaceID' });
  jest.spyOn(secureStorage, 'setGenericPassword').mockImplementation(async (username, password) => {
    kept = { username, password };
  });
  jest.spyOn(secureStorage, 'getGenericPassword').mockImplementation(async () => kept);
});

afterEach(() => {
  jest.restoreAllMocks();
  localStorage.clear();
  // Removes dialogs left open, which `alertText` would otherwise find in the next test.
  document.body.replaceChildren();
  mockDevice({});
});

test('credentials are stored if the customer agrees, and updated when they change', async () => {
  // "No" leaves the flag unset, which is why the next login with the same credentials asks again.
  expect(await login('anna', 'one', 'No')).toContain('Vuoi utilizzare il FaceID per i prossimi accessi?');
  expect(kept).toBeUndefined();

  await login('anna', 'one', 'Si');
  // The order matters: this read makes the facade remember the pair, so the login that follows
  // finds `anna` and `one` unchanged and opens no alert. That login then clears the remembered
  // pair.
  expect(await facade.readCredentials()).toEqual({ username: 'anna', password: 'one' });
  expect(await login('anna', 'one')).toBeUndefined();

  expect(await login('anna', 'two', 'Si')).toContain('Password cambiata');
  expect(kept?.password).toBe('two');
  // The password may be only in secure storage; ordinary storage gets just the flag.
  expect(JSON.stringify({ ...localStorage })).not.toContain('two');
});

test('credentials that are confirmed in the background are stored when the customer returns', async () => {
  setVisibility('hidden');
  // Waits for the foreground before it touches secure storage, so nothing is kept while the app is
  // hidden.
  const stored = facade.setCredentials('anna', 'one');
  await settle();
  expect(kept).toBeUndefined();
  setVisibility('visible');
  await stored;
  expect(kept?.username).toBe('anna');
});

test('a phone without biometrics shows no alert, and one that fails to store the credentials stores nothing', async () => {
  // The rejection comes before the flag is set, and the facade treats it like a "No": the login
  // resolves, and no credentials count as stored.
  jest.spyOn(secureStorage, 'setGenericPassword').mockRejectedValue(new Error('cancelled'));
  await login('anna', 'one', 'Si');
  expect(await facade.hasStoredBiometrics()).toBe(false);

  mockDevice({});
  expect(await login('anna', 'one')).toBeUndefined();
});

test('a login continues after the customer has left the app during the prompt, even if Android never reports its end', async () => {
  // This promise never settles, so only the customer's return can end the login.
  jest.spyOn(secureStorage, 'setGenericPassword').mockReturnValue(new Promise(() => {}));
  const finished = jest.fn();
  void facade.saveCredentials('anna', 'one').then(finished);
  await settle();
  answer('Si');
  setVisibility('hidden');
  await settle();
  // Leaving the app isn't enough; the login goes on at the return.
  expect(finished).not.toHaveBeenCalled();
  setVisibility('visible');
  await settle();
  expect(finished).toHaveBeenCalled();
});

test('a login continues if another alert replaces the one about biometrics', async () => {
  // Calls `onReplaced` at once and presses no button, as if another alert had taken the place of
  // this one.
  jest
    .spyOn(alert, 'showAlert')
    .mockImplementation((_title, _message, _buttons, onReplaced) => onReplaced?.());
  await login('anna', 'one');
  expect(kept).toBeUndefined();
});

test('new fingerprints on Android disable the automatic login until the next login by password', async () => {
  // Sets the flag directly, as an earlier login would have done, so that the hook finds a type
  // when it gets the focus.
  await storage.setItem('biometricAuth', 'filled');
  const { result } = renderHook(useBiometrics, { wrapper: NavigationContainer });
  await settle();
  expect(result.current.biometryType).toBe('FaceID');

  // On Android this code makes the facade remove the flag, show the alert and throw the error
  // again. The hook catches it, clears its type and returns undefined.
  jest.spyOn(secureStorage, 'getGenericPassword').mockRejectedValue({ code: '1003' });
  await act(async () => expect(await result.current.readBiometrics()).toBeUndefined());

  expect(alertText()).toContain('Sembra tu abbia cambiato il sistema biometrico');
  expect(result.current.biometryType).toBeUndefined();
  expect(await facade.hasStoredBiometrics()).toBe(false);
});
