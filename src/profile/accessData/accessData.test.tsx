import { act, fireEvent, screen } from '@testing-library/react';
import { UserModel } from '@/access/models/user';
import { idToken, TOKEN_URL, runAccess } from '@/access/testing';
import { ApiPaths } from '@/core/backend/apiPaths';
import { type MockResponses, getPayload } from '@/core/backend/testing';
import { navigateBack } from '@/core/navigation/navigator';
import { renderScreens, getOpenRoutes } from '@/core/navigation/testing';
import { secureStorage } from '@/platform/secureStorage';
import { storage } from '@/platform/storage';
import { mockDevice } from '@/platform/testing';
import { ErrorModal } from '@/ui/modals/ErrorModal';
import { SuccessModal } from '@/ui/modals/SuccessModal';
import { LoginField } from './LoginField';
import { ProfileAccessData } from './ProfileAccessData';
import { ProfileEditPassword } from './ProfileEditPassword';

const ACCEPTED = { data: { id_token: idToken({}), token_type: 'Bearer' } };

const settle = () => act(() => jest.advanceTimersByTimeAsync(2000));
const press = async (name: string) => {
  fireEvent.click(screen.getAllByRole('button', { name }).at(-1)!);
  await settle();
};
const type = (label: string, value: string) =>
  fireEvent.change(screen.getByLabelText(label), { target: { value } });
const isOn = () => screen.getByRole('switch', { hidden: true }).getAttribute('aria-checked') === 'true';
const pressSwitch = async () => {
  fireEvent.click(screen.getByRole('switch', { name: 'Modifica Face ID' }));
  await settle();
};

const open = async (responses: MockResponses) => {
  const screens = { ProfileAccessData, LoginField, Success: SuccessModal, Error: ErrorModal };
  renderScreens(screens, runAccess(responses, { loginUrl: { url: TOKEN_URL } }));
  await settle();
};

const set = jest.spyOn(secureStorage, 'setGenericPassword');
const reset = jest.spyOn(secureStorage, 'resetGenericPassword');

beforeEach(async () => {
  jest.useFakeTimers();
  mockDevice({ biometry: 'FaceID' });
  set.mockReset().mockResolvedValue();
  reset.mockReset().mockResolvedValue();
  await storage.setItem('biometricAuth', 'filled');
});

afterEach(() => localStorage.clear());

test('automatic login stays on if removing the credentials fails, and is switched on with checked credentials only', async () => {
  await open({ '/token': ACCEPTED });
  reset.mockRejectedValueOnce(new Error('locked'));
  await pressSwitch();
  expect([isOn(), await storage.getItem('biometricAuth')]).toEqual([true, 'filled']);

  await pressSwitch();
  expect([isOn(), await storage.getItem('biometricAuth')]).toEqual([false, null]);

  await pressSwitch();
  type('Email', 'anna@example.it');
  type('Password', 'segreta');
  set.mockRejectedValueOnce(new Error('cancelled'));
  await press('Salva');
  expect(getOpenRoutes()).toEqual(['ProfileAccessData', 'LoginField', 'Error']);
  await press('Ho capito');
  await press('Salva');
  expect(set).toHaveBeenLastCalledWith('anna@example.it', 'segreta');
  expect(screen.getByText('Servizio abilitato')).toBeTruthy();
  await press('Ho capito');
  expect([getOpenRoutes(), isOn()]).toEqual([['ProfileAccessData'], true]);
});

test('credentials are not stored after their screen has closed, and do not block the next ones', async () => {
  const accept: (() => void)[] = [];
  await open({ '/token': () => new Promise((resolve) => accept.push(() => resolve(ACCEPTED))) });
  await pressSwitch();
  const check = async (password: string) => {
    await pressSwitch();
    type('Email', 'anna@example.it');
    type('Password', password);
    await press('Salva');
  };
  await check('first');
  await act(async () => navigateBack());
  await pressSwitch();
  await check('second');
  accept.forEach((resolve) => resolve());
  await settle();
  expect(set.mock.calls).toEqual([['anna@example.it', 'second']]);
});

test('a double tap on the switch counts as one tap', async () => {
  await open({});
  await pressSwitch();
  const button = screen.getByRole('switch');
  fireEvent.click(button);
  fireEvent.click(button);
  await settle();
  expect([getOpenRoutes(), isOn()]).toEqual([['ProfileAccessData', 'LoginField'], true]);
});

test('a new password must meet the four criteria only', async () => {
  const { sent, ...store } = runAccess(
    { [ApiPaths.changePassword]: { data: { Success: true } } },
    { user: new UserModel({}) },
  );
  renderScreens({ ProfileEditPassword, LoadingModal: null, Success: null }, store);
  const canSave = (password: string) => {
    type('Nuova password', password);
    return !screen.getByRole<HTMLButtonElement>('button', { name: 'Salva' }).disabled;
  };
  expect(['Abcde1!', 'Abcdefg1', 'abcdef1!', 'Abcdefg!', 'Abcdef1€'].map(canSave)).toEqual([
    false,
    false,
    false,
    false,
    true,
  ]);
  await press('Salva');
  expect(sent.map(getPayload)).toEqual([expect.objectContaining({ OldPwd: '', NewPwd: 'Abcdef1€' })]);
});
