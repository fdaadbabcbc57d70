import { act, renderHook } from '@testing-library/react';
import type { PropsWithChildren } from 'react';
import { mockNavigator } from '@/core/navigation/testing';
import { mockStore } from '@/core/testing';
import { type WellnessState, wellnessInitialState } from '@/health/wellness/state';
import { useWellnessUserIsLeavingToSetHealthPermissions } from '@/health/wellness/useWellnessUserIsLeavingToSetHealthPermissions';
import { mockDevice } from '@/platform/testing';
import { useWellnessCard } from './useWellnessCard';
import { WellnessPermissionsContext } from './wellnessPermissions';

const show = (wellness: Partial<WellnessState> = {}) => {
  const { wrapper } = mockStore({ auth: {}, wellness: { ...wellnessInitialState, ...wellness } });
  return renderHook(useWellnessCard, { wrapper }).result;
};

afterEach(() => mockDevice({}));

test.each<[Partial<WellnessState>, object]>([
  [{}, { active: false, loading: false, points: 0, totalPoints: 0 }],
  [
    { isEnabled: true, syncPhase: 'started', loading: 'generic' },
    { active: false, loading: true },
  ],
  [
    { isEnabled: true, syncPhase: 'successful', syncedPoints: 7 },
    { active: true, points: 7 },
  ],
  [
    { syncType: 'hidden', loading: 'generic' },
    { active: true, loading: false },
  ],
])('the card of the walking programme follows the state %j', (wellness, card) => {
  expect(show(wellness).current).toMatchObject(card);
});

test.each([
  [{ os: 'ios', tablet: 'true' }, true],
  [{ os: 'android', tablet: 'true' }, false],
  [{ os: 'ios' }, false],
] as const)('the device %j is unsupported: %s', (pose, isUnsupportedDevice) => {
  mockDevice(pose);
  expect(show().current).toMatchObject({ isUnsupportedDevice });
});

const Home = ({ children }: PropsWithChildren) => (
  <WellnessPermissionsContext value={useWellnessUserIsLeavingToSetHealthPermissions()}>
    {children}
  </WellnessPermissionsContext>
);

test('after a return from the health app, the card and its copies show the loading state', () => {
  const { screens } = mockNavigator({ top: 'Home' });
  const { wrapper: Store } = mockStore({ auth: {}, wellness: wellnessInitialState });
  const { result } = renderHook(() => [useWellnessCard(), useWellnessCard()], {
    wrapper: ({ children }) => (
      <Store>
        <Home>{children}</Home>
      </Store>
    ),
  });
  const areLoading = () => result.current.map(({ loading }) => loading);
  result.current[0].onPress();
  const [{ name, params }] = screens as {
    name: string;
    params: { onWellnessActivationFailed: () => void };
  }[];
  expect([name, ...areLoading()]).toEqual(['ActivateHealth', false, false]);
  act(() => params.onWellnessActivationFailed());
  expect(areLoading()).toEqual([true, true]);
});
