import { act, fireEvent, screen } from '@testing-library/react';
import { type Action, legacy_createStore as createStore } from 'redux';
import { authInitialState } from '@/access/state';
import { navigateTo } from '@/core/navigation/navigator';
import { Screens } from '@/core/navigation/screens';
import { renderScreens, getOpenRoutes, swipeBack } from '@/core/navigation/testing';
import { Animation } from '@/platform/motion/Animation';
import { defaultHomeFlows } from '@/ui/tour/flows';
import { setAdStatusByCodeLoadingAction } from '../loyalty/actions';
import { AdCodes } from '../loyalty/models/ad';
import { loyaltiesInitialState } from '../loyalty/state';
import { LottieAnimation } from './LottieAnimation';
import { useGift } from './useGift';

jest.mock('@/platform/motion/Animation', () => ({ Animation: jest.fn(() => null) }));

const Home = () => {
  useGift();
  return null;
};

const tour = (status: string, currentStep = 'homeTutorialHeaderStep') => ({
  home: { ...defaultHomeFlows, flows: [{ ...defaultHomeFlows.flows[0], status, currentStep }] },
});

const loading = { auth: authInitialState };

const loaded = {
  auth: { ...authInitialState, load: false },
  loyalties: { ...loyaltiesInitialState, ads: [{ code: AdCodes.gift, activeByDefault: true }] },
  tooltips: tour('done'),
};

interface News extends Action {
  state?: object;
}

/** Home right after the login, while everything loads. */
const openHome = () => {
  const store = createStore((state: object = { ...loaded, ...loading }, { state: news }: News) =>
    news ? { ...loaded, ...news } : state,
  );
  const dispatch = jest.spyOn(store, 'dispatch');
  renderScreens({ Home, Archive: null, LottieAnimation }, store);
  return { dispatch, become: (state: object) => act(() => void store.dispatch({ type: 'news', state })) };
};

test.each([
  ['the tour is on', { tooltips: tour('enabled') }],
  ['there is none', { loyalties: loyaltiesInitialState }],
  ['what Home shows is loading', loading],
])('no gift is shown while %s, however long that takes', (_, state) => {
  jest.useFakeTimers();
  const { become } = openHome();
  become(state);
  act(() => jest.advanceTimersByTime(60_000));
  expect(getOpenRoutes()).toEqual(['Home']);
  become({});
  expect(getOpenRoutes()).toEqual(['Home', 'LottieAnimation']);
});

test('a tour that continues in the menu does not delay the gift', () => {
  openHome().become({ tooltips: tour('enabled', 'homeAccidentOpenAccidentsStep') });
  expect(getOpenRoutes()).toEqual(['Home', 'LottieAnimation']);
});

test('a gift opens when Home has the focus, and not again after going back', () => {
  const { dispatch, become } = openHome();
  act(() => navigateTo(Screens.archive));
  become({});
  expect(getOpenRoutes()).toEqual(['Home', 'Archive']);
  act(() => swipeBack());
  expect(getOpenRoutes()).toEqual(['Home', 'LottieAnimation']);
  dispatch.mockClear();
  act(() => swipeBack());
  expect(getOpenRoutes()).toEqual(['Home']);
  expect(dispatch).not.toHaveBeenCalled();
});

test('a double tap on "Chiudi" closes only the gift, and marks it as seen once', () => {
  const { dispatch, become } = openHome();
  become({});
  dispatch.mockClear();
  const close = screen.getByRole('button', { name: 'Chiudi' });
  fireEvent.click(close);
  fireEvent.click(close);
  expect(getOpenRoutes()).toEqual(['Home']);
  expect(dispatch.mock.calls).toEqual([[setAdStatusByCodeLoadingAction(AdCodes.gift)]]);
});

test('the 55 points in the animation files are shown as 5', () => {
  openHome();
  const source = { layers: [{ t: '155 punti' }, { t: '50 punti' }] };
  act(() => navigateTo(Screens.lottieAnimation, { source } as never));
  const [{ source: played }] = jest.mocked(Animation).mock.lastCall!;
  expect(played.layers).toEqual([{ t: '15 punti' }, { t: '50 punti' }]);
});
