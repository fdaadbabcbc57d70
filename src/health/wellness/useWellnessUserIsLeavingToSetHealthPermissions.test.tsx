import { act, renderHook } from '@testing-library/react';
import { mockStore } from '@/core/testing';
import { onAppState } from '@/platform/lifecycle/appState';
import { healthStore } from '@/platform/permissions/healthStore';
import { shell } from '@/platform/shell';
import { mockDevice } from '@/platform/testing';
import { useWellnessUserIsLeavingToSetHealthPermissions } from './useWellnessUserIsLeavingToSetHealthPermissions';

jest.mock('@/platform/lifecycle/appState');

const start = async ({ wasAsked = true } = {}) => {
  await shell.setDidAskAuthorize(wasAsked);
  const { actions, wrapper } = mockStore({});
  const rendered = renderHook(useWellnessUserIsLeavingToSetHealthPermissions, { wrapper });
  const [tell] = jest.mocked(onAppState).mock.lastCall!;
  return {
    ...rendered,
    enabled: () => actions.map(({ payload }) => payload),
    isChecking: () => rendered.result.current.isCheckingWellnessPermissions,
    leave: () => act(async () => rendered.result.current.leaveToSetPermissions()),
    comeBack: () => act(async () => (['inactive', 'background', 'active'] as const).forEach(tell)),
  };
};

beforeEach(() => {
  jest.restoreAllMocks();
  jest.mocked(onAppState).mockReturnValue(() => {});
});

test.each([
  ['joins the programme if there are steps', { steps: '10' }, {}, [true]],
  ['does not join it with an iPhone without steps', { os: 'ios', steps: '0' }, {}, [false]],
  ['joins it with an Android phone that has no steps yet', { steps: '0' }, {}, [true]],
  ['changes nothing by denying access', { health: 'refused' }, {}, []],
  ['changes nothing if the app never asked for access', {}, { wasAsked: false }, []],
] as const)('a customer who returns from the health app %s', async (_, pose, options, expected) => {
  mockDevice(pose);
  const { leave, comeBack, isChecking, enabled } = await start(options);
  await comeBack();
  expect(enabled()).toEqual([]);

  await leave();
  expect(isChecking()).toBe(true);
  await comeBack();
  await comeBack();
  expect([isChecking(), enabled()]).toEqual([false, expected]);
});

test.each([
  ['cannot be opened', () => Promise.reject(new Error())],
  ['never opens', () => Promise.resolve()],
])('a health app that %s ends the loading', async (_, open) => {
  jest.useFakeTimers();
  jest.spyOn(healthStore, 'openSettings').mockImplementation(open);
  const { leave, isChecking } = await start();
  await leave();
  await act(() => jest.advanceTimersByTimeAsync(5000));
  expect(isChecking()).toBe(false);
  jest.useRealTimers();
});

test('the result of a check is ignored after a logout', async () => {
  mockDevice({});
  const { leave, comeBack, unmount, enabled } = await start();
  await leave();
  const check = comeBack();
  unmount();
  await check;
  expect(enabled()).toEqual([]);
});
