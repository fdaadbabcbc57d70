import { act, cleanup, fireEvent, screen, waitFor } from '@testing-library/react';
import { combineReducers, legacy_createStore as createStore } from 'redux';
import { UserModel } from '@/access/models/user';
import { drawScreens, getOpenRoutes, swipeBack } from '@/core/navigation/testing';
import { requestReducer } from '@/requests/reducer';
import { ProfileEditPrivacy } from './ProfileEditPrivacy';
import { ProfileEditSinglePrivacy } from './ProfileEditSinglePrivacy';

const stored = { ...UserModel.DefaultPrivacyFlags, FlagPrivacyserviziOnline: '0' };

const open = (privacyFlags?: object) => {
  const store = createStore(
    combineReducers({ request: requestReducer, auth: () => ({ user: { privacyFlags } }) }),
  );
  drawScreens({ ProfileEditPrivacy, ProfileEditSinglePrivacy }, store);
  const isOff = () => (screen.getByRole('button', { name: 'Salva' }) as HTMLButtonElement).disabled;
  return { isOff, getCopy: () => store.getState().request.privacyFlags };
};

const refuseObligatory = () => {
  fireEvent.click(screen.getByText('Singoli consensi.'));
  fireEvent.click(screen.getAllByText('Nego il consenso')[0]);
};

test.each([
  ["the header's arrow gives the choices up", () => fireEvent.click(screen.getByLabelText(/back/i)), '1'],
  ['a swipe keeps them', () => act(swipeBack), '0'],
])('back from the single consents, %s', async (_, leave, expected) => {
  const { getCopy } = open(stored);
  refuseObligatory();
  leave();
  await waitFor(() => expect(getOpenRoutes()).toEqual(['ProfileEditPrivacy']));
  expect(getCopy()).toEqual({ ...stored, FlagPrivacyDatiPersonali: expected });
});

test('nothing is saved while the consents are unknown, or the obligatory one is refused', () => {
  expect(open().isOff()).toBe(true);
  cleanup();
  const { isOff } = open(stored);
  expect(isOff()).toBe(false);
  refuseObligatory();
  act(swipeBack);
  expect(isOff()).toBe(true);
});

test('each answer to the single consents is read out with what it is about', () => {
  open(stored);
  fireEvent.click(screen.getByText('Singoli consensi.'));
  const subjects = screen
    .getAllByRole('button', { name: /^(Si|Presto consenso)$/ })
    .map((answer) => answer.getAttribute('aria-description'));
  expect(subjects.every((subject) => subject?.startsWith('Consenso'))).toBe(true);
  expect(new Set(subjects).size).toBe(subjects.length);
});
