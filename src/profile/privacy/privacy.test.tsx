import { act, cleanup, fireEvent, screen, waitFor } from '@testing-library/react';
import { combineReducers, legacy_createStore as createStore, type UnknownAction } from 'redux';
import { UserModel } from '@/access/models/user';
import { authReducer } from '@/access/reducer';
import { authInitialState } from '@/access/state';
import { actionWatcher } from '@/access/watcher';
import { MAX_ATTEMPTS } from '@/core/backend/nonRetriableCalls';
import { getUrl, mockEndpoints, getPayload } from '@/core/backend/testing';
import { mockReducer } from '@/core/demo/reducer';
import { navigateTo } from '@/core/navigation/navigator';
import { Screens } from '@/core/navigation/screens';
import { renderScreens, getOpenRoutes, swipeBack } from '@/core/navigation/testing';
import { runWorkers, advanceTimers } from '@/core/workers/testing';
import { requestReducer } from '@/requests/reducer';
import { ProfileEditPrivacy } from './ProfileEditPrivacy';
import { ProfileEditSinglePrivacy } from './ProfileEditSinglePrivacy';

const stored = { ...UserModel.DefaultPrivacyFlags, FlagPrivacyserviziOnline: '0' };

const open = (privacyFlags?: object) => {
  const store = createStore(
    combineReducers({ request: requestReducer, auth: () => ({ user: { privacyFlags } }) }),
  );
  renderScreens({ ProfileEditPrivacy, ProfileEditSinglePrivacy }, store);
  const isOff = () => (screen.getByRole('button', { name: 'Salva' }) as HTMLButtonElement).disabled;
  return { isOff, getCopy: () => store.getState().request.privacyFlags };
};

const refuseObligatory = () => {
  fireEvent.click(screen.getByText('Singoli consensi.'));
  fireEvent.click(screen.getAllByText('Nego il consenso')[0]);
};

test.each([
  [
    "the header's back button discards the changes",
    () => fireEvent.click(screen.getByLabelText(/back/i)),
    '1',
  ],
  ['a swipe keeps the changes', () => act(swipeBack), '0'],
])('after returning from the single consents, %s', async (_, leave, expected) => {
  const { getCopy } = open(stored);
  refuseObligatory();
  leave();
  await waitFor(() => expect(getOpenRoutes()).toEqual(['ProfileEditPrivacy']));
  expect(getCopy()).toEqual({ ...stored, FlagPrivacyDatiPersonali: expected });
});

test('consents cannot be saved while they are unknown, or if the required one is denied', () => {
  expect(open().isOff()).toBe(true);
  cleanup();
  const { isOff } = open(stored);
  expect(isOff()).toBe(false);
  refuseObligatory();
  act(swipeBack);
  expect(isOff()).toBe(true);
});

test('each single consent has its subject as a screen reader hint', () => {
  open(stored);
  fireEvent.click(screen.getByText('Singoli consensi.'));
  const subjects = screen
    .getAllByRole('button', { name: /^(Si|Presto consenso)$/ })
    .map((answer) => answer.getAttribute('aria-description'));
  expect(subjects.every((subject) => subject?.startsWith('Consenso'))).toBe(true);
  expect(new Set(subjects).size).toBe(subjects.length);
});

test('two denied consents are saved, and can be saved again after a lost response', async () => {
  jest.useFakeTimers();
  const record = { CodiceCliente: '7', ...UserModel.DefaultPrivacyFlags };
  const sent = mockEndpoints({
    GetClienteByCodiceCliente: () => ({ data: record }),
    UpdateClienteByCodCliente: (fields) => {
      Object.assign(record, fields);
      return { status: 500 };
    },
  });
  const user = new UserModel(record);
  const start = { ...authInitialState, token: 'Bearer id', clientCode: '7', user };
  const slices = {
    auth: (state = start, action: UnknownAction) => authReducer(state, action),
    mock: mockReducer,
    request: requestReducer,
  };
  renderScreens(
    { Home: null, ProfileEditPrivacy, ProfileEditSinglePrivacy },
    runWorkers(combineReducers(slices), actionWatcher),
  );
  const show = () => act(async () => navigateTo(Screens.profileEditPrivacy));
  const press = async (element: Element) => {
    fireEvent.click(element);
    await act(advanceTimers);
  };
  const refuse = (subject: RegExp) => {
    const answers = screen.getAllByText('No').map((text) => text.closest('[aria-description]')!);
    return press(answers.find((answer) => subject.test(answer.getAttribute('aria-description')!))!);
  };

  await show();
  await press(screen.getByText('Singoli consensi.'));
  await refuse(/partner commerciali .* strumenti elettronici/);
  await refuse(/soggetti terzi .* posta ordinaria/);
  await press(screen.getByText('Conferma'));
  await press(screen.getByText('Salva'));
  await show();
  await press(screen.getByText('Salva'));

  const saves = sent.filter((call) => getUrl(call).endsWith('UpdateClienteByCodCliente')).map(getPayload);
  expect(saves).toHaveLength(2 * MAX_ATTEMPTS);
  saves.forEach((save) =>
    expect(save).toMatchObject({
      ...UserModel.DefaultPrivacyFlags,
      FlagPrivacyComunicazioniPartnerDigitale: '0',
      FlagPrivacyComunicazioniTerziOrdinario: '0',
    }),
  );
});
