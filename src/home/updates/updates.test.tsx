import { act, renderHook } from '@testing-library/react';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';
import { legacy_createStore as createStore } from 'redux';
import { getCampaignsUserErrorAction } from '@/access/actions/campaigns';
import { getUserByUserCodeSuccessAction } from '@/access/actions/customer';
import { UserModel } from '@/access/models/user';
import { authInitialState, type AuthState } from '@/access/state';
import { rootReducer } from '@/app/store/rootReducer';
import type { RootState } from '@/core/state';
import { wellnessInitialState } from '@/health/wellness/state';
import {
  getInsurancesButtonsSuccessAction,
  getInsurancesLoadingAction,
  getInsurancesSuccessAction,
} from '@/policies/model/actions';
import type { InsuranceCardModel } from '@/policies/model/cards/insuranceCard';
import { tooltipsUpdateFlowStatusAction } from '@/ui/tour/actions';
import { getJakalaSaldoPuntiSuccessAction } from '../loyalty/actions';
import { LoyaltyCatalogPointsModel } from '../loyalty/models/loyaltyCatalogPoints';
import { loyaltiesInitialState, type LoyaltiesState } from '../loyalty/state';
import { getIsPossibleTooltipLoading } from './selectors';
import { getDoubleCarouselSecondaryCards, getUpdateKey, type UpdateCard } from './updateCard';
import { useUpdateCards } from './useUpdateCards';

const show = (cards?: UpdateCard[]) => cards?.map(getUpdateKey).join(', ');

const quotation = { id: 'K', documentLock: true } as InsuranceCardModel;
const catalogPoints = new LoyaltyCatalogPointsModel({ Points: '850' });
const wellnessState = { ...wellnessInitialState, isAvailable: true };
const everything = {
  quotations: [quotation],
  catalogPoints,
  instantWin: [
    { name: 'Open', isActive: true },
    { name: 'Closed', isActive: false },
  ],
  wellnessState,
  isRefundPresent: true,
  isSpecialRefundPresent: true,
};

test.each<[string, Parameters<typeof getDoubleCarouselSecondaryCards>[0], string]>([
  ['everything', everything, 'specialRefund, refund, K, catalogPoints, instantWin Open, wellness'],
  [
    'everything, and a tour that highlights the first card',
    { ...everything, isLoyaltyTooltipNeededUpFront: true },
    'catalogPoints, instantWin Open, specialRefund, refund, K, wellness',
  ],
  ['a walking programme that fails', { wellnessState: { ...wellnessState, syncPhase: 'failed' } }, ''],
  ['nothing', { wellnessState: wellnessInitialState }, ''],
])('the updates have the right order for a customer with %s', (_, sources, expected) =>
  expect(show(getDoubleCarouselSecondaryCards(sources))).toBe(expected),
);

const load = { load: true };

test.each<[string, boolean, boolean, Partial<AuthState>, Partial<LoyaltiesState>]>([
  ['a pending customer record', true, false, load, {}],
  ['pending vouchers', true, false, { loadRefunds: true }, {}],
  ['an unknown loyalty status', true, true, {}, {}],
  ['pending points', true, true, {}, { status: 'active', catalogPoints: load }],
  ['pending points, but no loyalty', false, false, {}, { catalogPoints: load }],
  ['nothing pending', false, true, {}, { status: 'active' }],
])('updates are loading with %s: %s', (_, expected, hasLoyalty, auth, loyalties) => {
  const user = new UserModel({}).with({ hasLoyalty });
  const known = { ...authInitialState, user, load: false, campaigns: { loading: false, error: false } };
  const state = { auth: { ...known, ...auth }, loyalties: { ...loyaltiesInitialState, ...loyalties } };
  expect(getIsPossibleTooltipLoading(state as RootState)).toBe(expected);
});

test('updates keep their order at the end of the tour and during a reload', () => {
  const store = createStore(rootReducer);
  const tour = (status: 'enabled' | 'done') =>
    tooltipsUpdateFlowStatusAction({ group: 'home', type: 'homeTutorial', status });
  const policies = () => [
    getInsurancesSuccessAction([{ ...quotation, documentLock: false }]),
    getInsurancesButtonsSuccessAction({ buttons: {}, insurances: [quotation] }),
  ];
  const first = [
    getUserByUserCodeSuccessAction(new UserModel({})),
    getCampaignsUserErrorAction(),
    getJakalaSaldoPuntiSuccessAction(catalogPoints),
    tour('enabled'),
  ];
  first.forEach((action) => store.dispatch(action));

  const wrapper = ({ children }: PropsWithChildren) => <Provider store={store}>{children}</Provider>;
  const { result } = renderHook(() => useUpdateCards(), { wrapper });
  const seen = [show(result.current)];
  for (const action of [...policies(), tour('done'), getInsurancesLoadingAction(), ...policies()]) {
    act(() => void store.dispatch(action));
    seen.push(show(result.current));
  }
  expect(new Set(seen)).toEqual(new Set([undefined, 'catalogPoints, K']));
  expect(seen.lastIndexOf(undefined)).toBe(1);
});
