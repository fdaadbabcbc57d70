import { act } from '@testing-library/react';
import { combineReducers } from 'redux';
import { mockBackend, respondAfter } from '@/core/backend/testing';
import { mockReducer } from '@/core/demo/reducer';
import { navigateAfterLoading, openLoadingScreen } from '@/core/navigation/loadingModal';
import { navigateTo } from '@/core/navigation/navigator';
import { Screens } from '@/core/navigation/screens';
import { mockNavigator, renderScreens } from '@/core/navigation/testing';
import { runWorkers, advanceTimers } from '@/core/workers/testing';
import { encryptAndOpenLoading } from './actions';
import { actionWatcher } from './watcher';

beforeEach(() => jest.useFakeTimers());

const start = (reply: object = { data: { Result: 'secret' } }) => {
  mockNavigator();
  mockBackend(async () => {
    await new Promise((done) => setTimeout(done, 100));
    return reply;
  });
  const open = jest.fn();
  const { dispatch } = runWorkers(combineReducers({ auth: () => ({}), mock: mockReducer }), actionWatcher);
  const press = (subject?: string, options?: Parameters<typeof encryptAndOpenLoading>[3]) =>
    dispatch(encryptAndOpenLoading({ subject }, open, subject, options));
  return { open, press };
};

test('two quick presses open one page, and a later one opens it again', async () => {
  const { open, press } = start();
  press();
  press();
  await advanceTimers();
  expect(open.mock.calls).toEqual([['secret']]);

  press();
  await advanceTimers();
  expect(open).toHaveBeenCalledTimes(2);
});

test('a page opens after its preparation, which two quick presses start once', async () => {
  const { open, press } = start();
  let finish = () => {};
  const prepare = jest.fn(() => new Promise<void>((resolve) => (finish = resolve)));
  press('car', { prepare });
  press('car', { prepare });
  await advanceTimers();
  expect([prepare.mock.calls.length, open.mock.calls.length]).toEqual([1, 0]);

  finish();
  await advanceTimers();
  expect(open).toHaveBeenCalledTimes(1);
});

test('of two subjects pressed in a row, only the last one opens', async () => {
  const { open, press } = start();
  mockBackend(({ data }) => ({ data: { Result: JSON.parse(data as string).Data } }));
  press('one car');
  press('the other');
  await advanceTimers();
  expect(open.mock.calls).toEqual([['{"subject":"the other"}']]);
});

test.each([
  ['a screen opened meanwhile', () => navigateTo(Screens.yourAgency)],
  ['the same screen of another policy', () => navigateTo(Screens.insurance, { id: 'B' })],
])("a pending page doesn't open above %s, which can open its own", async (_, goOn) => {
  const { open, press } = start();
  navigateTo(Screens.insurance, { id: 'A' });
  press();
  goOn();
  press();
  await advanceTimers();
  expect(open).toHaveBeenCalledTimes(1);
});

/** Presses a button just before the session is renewed. */
const pressBeforeRenewal = () => {
  const { open, press } = start();
  renderScreens({ TowTruckPlates: null, Loading: null });
  press();
  let closeLoading = () => {};
  act(() => void (closeLoading = openLoadingScreen()));
  return { open, endRenewal: () => act(closeLoading) };
};

test('while the session is being renewed, the page waits', async () => {
  const { open, endRenewal } = pressBeforeRenewal();
  await act(advanceTimers);
  expect(open).not.toHaveBeenCalled();

  endRenewal();
  expect(open).toHaveBeenCalledTimes(1);
});

test('the page does not replace a link that was opened while the session is being renewed', async () => {
  const { open, endRenewal } = pressBeforeRenewal();
  const openLink = jest.fn();
  navigateAfterLoading(openLink);
  await act(advanceTimers);
  endRenewal();
  expect([openLink.mock.calls.length, open.mock.calls.length]).toEqual([1, 0]);
});

test.each([
  ['fails', () => ({ status: 500 })],
  ['takes a minute', () => respondAfter(60_000, { data: { Result: 'late' } })],
])('if the request %s, the customer sees one error, and can press again', async (_, respond) => {
  const { open, press } = start();
  const onError = jest.fn();
  mockBackend(respond);
  press('car', { onError });
  await jest.advanceTimersByTimeAsync(15_000);
  expect(onError).toHaveBeenCalledTimes(1);

  mockBackend(() => ({ data: { Result: 'secret' } }));
  press('car', { onError });
  await jest.advanceTimersByTimeAsync(60_000);
  expect([onError.mock.calls.length, open.mock.calls]).toEqual([1, [['secret']]]);
});

test('an error of a screen that has been closed is not shown', async () => {
  const { press } = start({ status: 500 });
  const onError = jest.fn();
  press('car', { onError });
  navigateTo(Screens.yourAgency);
  await advanceTimers();
  expect(onError).not.toHaveBeenCalled();
});

test('after an error the button works again', async () => {
  const { open, press } = start({ data: {} });
  press();
  await advanceTimers();
  mockBackend(() => ({ data: { Result: 'secret' } }));
  press();
  await advanceTimers();
  expect(open).toHaveBeenCalledTimes(1);
});
