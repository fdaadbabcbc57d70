import { select, type SagaGenerator } from 'typed-redux-saga';
import { fetchOrThrow } from '@/core/backend/fetchOrThrow';
import { getMedicineService } from '@/services/catalogue/selectors';
import type {
  getInsuranceDetailLoadingAction,
  getInsuranceDetailRefreshLoadingAction,
} from '../actions/detail';
import type { DetailRecord } from '../detail/detailRecord';
import { InsuranceDetailModel } from '../detail/insuranceDetail';

type Load = ReturnType<
  typeof getInsuranceDetailLoadingAction | typeof getInsuranceDetailRefreshLoadingAction
>;

export function* fetchDetail(
  { payload: { key }, apiParams }: Load,
  isActive?: boolean,
): SagaGenerator<InsuranceDetailModel> {
  const record = yield* fetchOrThrow<DetailRecord>(apiParams);
  if (!record.NumeroPolizza) throw new Error('The response has no policy');
  return new InsuranceDetailModel(record, isActive, key, yield* select(getMedicineService));
}
