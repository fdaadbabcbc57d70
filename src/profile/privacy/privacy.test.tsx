/*
 * Drives both consent screens with the real reducers and the action watcher, against mocked
 * endpoints and fake timers. The helper open starts with a signed-in customer, shows the consents
 * and returns access to the draft and to the payloads sent. The tests then vary what the backend
 * answers and when, to check that the draft follows the latest record and keeps the customer's
 * choices. show and press also advance the timers, so a test that needs overlapping requests
 * delays its replies or dispatches without waiting.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { combineReducers, type UnknownAction } from 'redux';
import { getUserByUserCodeLoadingAction } from '@/access/actions/customer';
import { editUserProfileLoadingAction } from '@/access/actions/profile';
import { UserModel } from '@/access/models/user';
import { authReducer } from '@/access/reducer';
import { authInitialState } from '@/access/state';
import { actionWatcher } from '@/access/watcher';
import { MAX_ATTEMPTS } from '@/core/backend/nonRetriableCalls';
import {
  getUrl,
  mockEndpoints,
  getPayload,
  type MockResponse,
  type MockResponses,
  respondAfter,
} from '@/core/backend/testing';
import { mockReducer } from '@/core/demo/reducer';
import { navigateTo } from '@/core/navigation/navigator';
import { Screens } from '@/core/navigation/screens';
import { renderScreens, getOpenRoutes, swipeBack } from '@/core/navigation/testing';
import { runWorkers, advanceTimers } from '@/core/workers/testing';
import { requestReducer } from '@/requests/reducer';
import { ProfileEditPrivacy } from './ProfileEditPrivacy';
import { ProfileEditSinglePrivacy } from './ProfileEditSinglePrivacy';

const given = UserModel.DefaultPrivacyFlags;
/**
 * One flag differs from the consents of the login, which reveals whether the draft came from the
 * backend or from the old state.
 */
const stored = { ...given, FlagPrivacyserviziOnline: '0' };
const person = { CodiceCliente: '7' };

const show = async () => {
  await act(async () => navigateTo(Screens.profileEditPrivacy));
  await act(advanceTimers);
};

/** Opens the consents of a customer who had given all of them at the login. */
const open = async (responses: MockResponses) => {
  // Has to come before the store starts, so that delays set by the workers run on the fake clock.
  jest.useFakeTimers();
  const sent = mockEndpoints(responses);
  const user = new UserModel(given);
  const start = { ...authInitialState, load: false, token: 'Bearer id', clientCode: '7', user };
  const slices = {
    // combineReducers first calls each reducer with undefined, so the default parameter puts the
    // signed-in customer in place of the reducer's own initial state.
    auth: (state = start, action: UnknownAction) => authReducer(state, action),
    mock: mockReducer,
    request: requestReducer,
  };
  const store = runWorkers(combineReducers(slices), actionWatcher);
  renderScreens({ Home: null, ProfileEditPrivacy, ProfileEditSinglePrivacy }, store);
  await show();
  return {
    dispatch: store.dispatch,
    // Reads the store at each call, because the draft is replaced while a test runs.
    getCopy: () => store.getState().request.privacyFlags,
    // Filters the list anew at each call, so requests sent in the meantime are counted too.
    requestsTo: (end: string) => sent.filter((call) => getUrl(call).endsWith(end)).map(getPayload),
  };
};

const openStored = () => open({ GetClienteByCodiceCliente: { data: { ...person, ...stored } } });

const isOff = () => (screen.getByRole('button', { name: 'Salva' }) as HTMLButtonElement).disabled;

const press = async (text: string) => {
  fireEvent.click(screen.getByText(text));
  await act(advanceTimers);
};

/**
 * The denying answers share their wording, so the right one is found by its screen reader hint.
 * The first match is clicked, which means that the pattern must fit one consent only.
 */
const refuse = (subject: RegExp) => {
  const answers = screen.getAllByText(/^(No|Nego il consenso)$/);
  fireEvent.click(
    answers.find((text) =>
      subject.test(text.closest('[aria-description]')!.getAttribute('aria-description')!),
    )!,
  );
};

const refuseObligatory = async () => {
  await press('Singoli consensi.');
  refuse(/servizi richiesti/);
};

// The last value is what FlagPrivacyDatiPersonali holds afterwards: '1' if the draft was restored,
// '0' if the denial was kept.
test.each([
  [
    "the header's back button discards the changes",
    () => fireEvent.click(screen.getAllByLabelText(/back/i).at(-1)!),
    '1',
  ],
  ['a swipe keeps the changes', () => act(swipeBack), '0'],
])('after returning from the single consents, %s', async (_, leave, expected) => {
  const { getCopy } = await openStored();
  await refuseObligatory();
  leave();
  await waitFor(() => expect(getOpenRoutes()).toEqual(['Home', 'ProfileEditPrivacy']));
  expect(getCopy()).toEqual({ ...stored, FlagPrivacyDatiPersonali: expected });
});

test('opening the consents sends one request', async () => {
  const { requestsTo } = await openStored();
  expect(requestsTo('')).toHaveLength(1);
  expect(requestsTo('GetClienteByCodiceCliente')).toHaveLength(1);
});

test('consents cannot be saved if the required one is denied', async () => {
  await openStored();
  expect(isOff()).toBe(false);
  await refuseObligatory();
  act(swipeBack);
  expect(isOff()).toBe(true);
});

test('each single consent has its subject as a screen reader hint', async () => {
  await openStored();
  await press('Singoli consensi.');
  const subjects = screen
    .getAllByRole('button', { name: /^(Si|Presto consenso)$/ })
    .map((answer) => answer.getAttribute('aria-description'));
  expect(subjects.every((subject) => subject?.startsWith('Consenso'))).toBe(true);
  // A set drops duplicates, so equal sizes prove that no two consents share a hint.
  expect(new Set(subjects).size).toBe(subjects.length);
});

test('consents that were withdrawn on another phone stay withdrawn', async () => {
  // Denies two consents, while the login had given both. The customer denies a third below, and
  // the save has to carry all three.
  const withdrawn = { ...stored, FlagPrivacyComunicazioniGruppoDigitale: '0' };
  let status = 500;
  const { dispatch, requestsTo } = await open({
    GetClienteByCodiceCliente: () => ({ status, data: { ...person, ...withdrawn } }),
  });
  // The consents of the login must not show.
  expect(screen.queryByText('Singoli consensi.')).toBeNull();
  expect(isOff()).toBe(true);

  status = 200;
  await press('Riprova');
  // Fixes the count after the retry; opening and confirming the single consents must not read the
  // record again.
  const { length } = requestsTo('GetClienteByCodiceCliente');
  await press('Singoli consensi.');
  refuse(/soggetti terzi .* posta ordinaria/);
  await press('Conferma');
  expect(requestsTo('GetClienteByCodiceCliente')).toHaveLength(length);

  // A reload, such as after a change of the profile, must not undo the choice.
  await act(async () => dispatch(getUserByUserCodeLoadingAction()));
  await act(advanceTimers);
  await press('Salva');
  expect(requestsTo('UpdateClienteByCodCliente')[0]).toMatchObject({
    ...withdrawn,
    FlagPrivacyComunicazioniTerziOrdinario: '0',
  });
});

test('consents whose request gets no response can be requested again', async () => {
  // This promise never settles, so only the app's own time limit can end the wait and offer the
  // retry.
  let reply: MockResponse | Promise<MockResponse> = new Promise(() => {});
  await open({ GetClienteByCodiceCliente: () => reply });
  expect(screen.queryByText('Riprova')).toBeNull();
  await act(advanceTimers);
  reply = { data: { ...person, ...stored } };
  await press('Riprova');
  expect(isOff()).toBe(false);
});

test('consents that are slow arrive, however often the customer presses "Riprova"', async () => {
  await open({
    // A reply takes 25 seconds and the loop lasts 16 × 5 = 80. If each press dropped the reply
    // under way and started over, the consents might never arrive.
    GetClienteByCodiceCliente: () => respondAfter(25_000, { data: { ...person, ...stored } }),
  });
  for (let press = 0; press < 16; press += 1) {
    await act(() => jest.advanceTimersByTimeAsync(5_000));
    const retry = screen.queryByText('Riprova');
    if (retry) fireEvent.click(retry);
  }
  expect(isOff()).toBe(false);
});

test('a record that was requested before the consents does not undo them', async () => {
  // The delay depends on the replies left after the shift: the first request waits 2 seconds, the
  // second 1 second, and the third, with stored, none. The older record can thus arrive after the
  // newer consents and must not replace them.
  const replies = [given, given, stored];
  const { dispatch, getCopy } = await open({
    GetClienteByCodiceCliente: () => {
      const data = { ...person, ...replies.shift() };
      return respondAfter(1000 * replies.length, { data });
    },
  });
  act(swipeBack);
  dispatch(getUserByUserCodeLoadingAction());
  await show();
  expect(getCopy()).toEqual(stored);
});

test('the consents are read only after a pending change is saved', async () => {
  const record = { ...person, ...given };
  const { dispatch, getCopy } = await open({
    // Copies the record when the request comes in. A read that did not wait for the save would
    // return the old consents after 3 seconds, although the save changes the record after 1.
    GetClienteByCodiceCliente: () => respondAfter(3000, { data: { ...record } }),
    UpdateClienteByCodCliente: async (fields) => {
      await respondAfter(1000, {});
      Object.assign(record, fields);
      return { data: { Success: true } };
    },
  });
  act(swipeBack);
  // Not awaited, so the save is still pending when the consents are opened again.
  dispatch(editUserProfileLoadingAction(stored));
  await show();
  expect(getCopy()).toEqual(stored);
});

test('two denied consents are saved, and can be saved again after a lost response', async () => {
  const record = { ...person, ...given };
  const { requestsTo } = await open({
    GetClienteByCodiceCliente: () => ({ data: record }),
    UpdateClienteByCodCliente: (fields) => {
      // The fields are stored before the error is returned: the backend has the change, but the
      // app cannot know it.
      Object.assign(record, fields);
      return { status: 500 };
    },
  });
  await press('Singoli consensi.');
  refuse(/partner commerciali .* strumenti elettronici/);
  refuse(/soggetti terzi .* posta ordinaria/);
  await press('Conferma');
  await press('Salva');
  // Opens the consents again, which now come from the record with both denials.
  await show();
  await press('Salva');

  const saves = requestsTo('UpdateClienteByCodCliente');
  // Every response fails, so each of the two presses uses up all its attempts.
  expect(saves).toHaveLength(2 * MAX_ATTEMPTS);
  // Each attempt has to send the complete set of flags with both denials, not just the last one.
  saves.forEach((save) =>
    expect(save).toMatchObject({
      ...given,
      FlagPrivacyComunicazioniPartnerDigitale: '0',
      FlagPrivacyComunicazioniTerziOrdinario: '0',
    }),
  );
});
