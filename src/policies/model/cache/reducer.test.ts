import type { UnknownAction } from 'redux';
import type { InsuranceDetailModel } from '../detail/insuranceDetail';
import * as actions from './actions';
import { cacheReducer } from './reducer';
import { cacheInitialState } from './state';

const run = (...done: UnknownAction[]) => done.reduce(cacheReducer, cacheInitialState);
const detailOf = (number: string) => ({ number }) as InsuranceDetailModel;
const cacheDetail = (number: string) =>
  actions.cacheInsurance({ insuranceKey: 'A', key: 'detail', data: detailOf(number) });
const cacheClaims = actions.cacheInsurance({ insuranceKey: 'A', key: 'accidents', data: [] });

test('a cached response stays the same object until it is removed', () => {
  const before = run(cacheDetail('old'), cacheClaims);
  expect(cacheReducer(before, cacheDetail('new'))).toBe(before);
  expect(cacheReducer(before, cacheClaims)).toBe(before);
});

test('the removal of a detail keeps the rest of its policy', () => {
  const state = run(
    cacheClaims,
    cacheDetail('old'),
    actions.cacheRemoveInsuranceDetail('A'),
    cacheDetail('new'),
  );
  expect(state.insurances.A).toEqual({ accidents: [], detail: detailOf('new') });
});

test('a refresh of the policies keeps the charts of products', () => {
  const chart = {} as Parameters<typeof actions.cacheChart>[0]['chart'];
  const state = run(
    actions.cacheChart({ productCode: 'P', chart }),
    cacheClaims,
    actions.addInsuranceCacheSuccess({ A: detailOf('old') }),
    actions.clearCacheInsurances(),
  );
  expect(state).toEqual({ ...cacheInitialState, charts: { P: chart } });
});
