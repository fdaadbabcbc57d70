import type { InsuranceDetailModel } from '../detail/insuranceDetail';
import { runPolicyWorkers } from '../testing';
import { addInsuranceCacheLoading, removeFromInsuranceCache } from './actions';

const detailOf = (key: string, name?: string) => ({ key, name }) as InsuranceDetailModel;

test('keeps the latest detail of each policy until it is removed', () => {
  const { dispatch, getState } = runPolicyWorkers({});
  dispatch(removeFromInsuranceCache('A'));
  expect(getState().cache.insurance).toBeUndefined();

  [detailOf('A', 'old'), detailOf('B'), detailOf('A', 'new')].forEach((detail) =>
    dispatch(addInsuranceCacheLoading(detail)),
  );
  expect(getState().cache.insurance).toEqual({ A: detailOf('A', 'new'), B: detailOf('B') });

  dispatch(removeFromInsuranceCache('A'));
  expect(getState().cache.insurance).toEqual({ B: detailOf('B') });
});
