import { act, fireEvent, screen } from '@testing-library/react';
import { type Action, legacy_createStore as createStore } from 'redux';
import { runSaga, type Task } from 'redux-saga';
import { call, delay } from 'typed-redux-saga';
import { openForm } from '@/core/feedback/openForm';
import { navigateAfterLoading } from '@/core/navigation/loadingModal';
import { getTopRoute, navigateTo } from '@/core/navigation/navigator';
import { Screens } from '@/core/navigation/screens';
import { renderScreens, getOpenRoutes, swipeBack } from '@/core/navigation/testing';
import { DO_LOGOUT_SUCCESS } from '@/core/session';
import { ErrorModal } from './ErrorModal';
import { LoadingModal } from './LoadingModal';
import type { ErrorModalParams, SuccessModalParams } from './params';
import { SuccessModal } from './SuccessModal';
import { failure, success, withLoadingModal } from './withLoadingModal';

jest.mock('@/core/feedback/openForm');

/** Each event, with the screen that was open at that moment. */
const steps: string[] = [];
const step = (name: string) => () => void steps.push(`${name} on ${getTopRoute()?.name}`);

let app: ReturnType<typeof renderScreens>;

beforeEach(() => {
  steps.length = 0;
  jest.mocked(openForm).mockImplementation(async () => step('form')());
  const store = createStore((state = { auth: { token: 'Bearer id' } }, { type }: Action) => {
    if (type !== DO_LOGOUT_SUCCESS) return state;
    step('logout')();
    return { auth: { token: '' } };
  });
  app = renderScreens({ Main: null, LoadingModal, Error: ErrorModal, Success: SuccessModal }, store);
});

const press = (title: string) => {
  const button = screen.getByRole('button', { name: title });
  fireEvent.click(button);
  fireEvent.click(button);
};
const pressBack = () => fireEvent.keyDown(document, { key: 'Escape' });

const ways: [string, () => void][] = [
  ['its button', () => press('Ho capito')],
  ['the back button', pressBack],
  ['a swipe', () => act(swipeBack)],
];

describe.each(ways)('closed by %s', (_, leave) => {
  const onAcknowledgePress = step('callback');

  test.each<[string, ErrorModalParams, string]>([
    ['calls its callback', { onAcknowledgePress }, 'callback on Main'],
    ['logs out instead', { onAcknowledgePress, doLogoutOnClick: true }, 'logout on Main'],
  ])('the error modal closes, then %s', (__, params, expected) => {
    act(() => navigateTo(Screens.error, params));
    leave();
    expect(steps).toEqual([expected]);
    expect(getOpenRoutes()).toEqual(['Main']);
  });

  test('the success modal closes, then calls its action', () => {
    act(() => navigateTo(Screens.success, { action: step('action') }));
    leave();
    expect(steps).toEqual(['action on Main']);
  });
});

test('an error modal that logs out does so if Android restarts the screens, but not after a logout', () => {
  act(() => navigateTo(Screens.error, { doLogoutOnClick: true }));
  act(() => navigateTo(Screens.error, { title: 'Seconda', doLogoutOnClick: true }));
  app.unmount();
  expect(steps).toEqual(['logout on undefined']);
});

test('two open error modals keep their own callbacks', () => {
  act(() => navigateTo(Screens.error, { title: 'Prima', onAcknowledgePress: step('first') }));
  act(() => navigateTo(Screens.error, { title: 'Seconda' }));
  fireEvent.click(screen.getAllByRole('button', { name: 'Ho capito' }).at(-1)!);
  expect(steps).toEqual([]);
  press('Ho capito');
  expect(steps).toEqual(['first on Main']);
});

test.each<[string, SuccessModalParams['modalProps'], string, string, string[]]>([
  [
    'opens the feedback form',
    { feedbackEnabled: true },
    'Fatto',
    'Feedback',
    ['action on Main', 'form on Main'],
  ],
  [
    'logs out for a new e-mail',
    { type: 'resetUsername', email: 'anna@example.it' },
    "È stata inviata una email di conferma all'indirizzo anna@example.it. Solo dopo la conferma",
    'Ho capito',
    ['logout on Main', 'action on Main'],
  ],
  [
    'explains the next steps of a claim',
    { type: 'openAccident', userName: 'Anna', accidentType: 'openAccident.car_accident_just_me_title' },
    'Se necessario, verrai ricontattato',
    'Ok',
    ['action on Main'],
  ],
])('the success modal %s', (_, modalProps, text, button, expected) => {
  act(() => navigateTo(Screens.success, { description: 'Fatto', action: step('action'), modalProps }));
  expect(screen.getByText(text, { exact: false })).toBeTruthy();
  press(button);
  expect(steps).toEqual(expected);
  expect(getOpenRoutes()).toEqual(['Main']);
});

const run = (operation: Parameters<typeof withLoadingModal>[0]) => {
  let task!: Task;
  act(() => {
    task = runSaga({}, () => withLoadingModal(operation, { title: 'Un attimo' }));
  });
  return task;
};

test.each([
  ['succeeds', () => success({ title: 'Inviata' }), ['Main', 'Success'], 'Inviata'],
  ['fails', () => failure({ title: 'Rifiutata' }), ['Main', 'Error'], 'Rifiutata'],
  [
    'throws',
    () => {
      throw new Error('a field is missing');
    },
    ['Main', 'Error'],
    'Ops! Qualcosa è andato storto... Riprova più tardi',
  ],
])('an operation that %s replaces its loading modal by the result', async (_, end, expected, title) => {
  const warn = jest.spyOn(console, 'warn').mockImplementation();
  const task = run(function* () {
    yield* delay(1);
    return yield* call(end);
  });
  expect(screen.getByText('Un attimo')).toBeTruthy();

  await act(() => task.toPromise());
  expect(getOpenRoutes()).toEqual(expected);
  expect(screen.getByText(title)).toBeTruthy();
  warn.mockRestore();
});

test('a cancelled operation closes its own loading modal only', () => {
  const endless = function* () {
    yield* delay(60_000);
  };
  const [task, other] = [run(endless), run(endless)];
  act(() => navigateTo(Screens.error));
  expect(getOpenRoutes()).toEqual(['Main', 'LoadingModal', 'LoadingModal', 'Error']);

  act(() => task.cancel());
  expect(getOpenRoutes()).toEqual(['Main', 'LoadingModal', 'Error']);
  act(() => other.cancel());
  expect(getOpenRoutes()).toEqual(['Main', 'Error']);
});

test('a link followed while an operation runs is dropped after a logout', () => {
  const navigate = jest.fn();
  const task = run(() => delay(1));
  navigateAfterLoading(navigate);
  act(() => task.cancel());
  expect(navigate).not.toHaveBeenCalled();
});

test('the back button cannot close the loading modal', () => {
  act(() => navigateTo(Screens.loadingModal));
  pressBack();
  expect(getOpenRoutes()).toEqual(['Main', 'LoadingModal']);
});
