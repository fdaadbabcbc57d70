import { select, type SagaGenerator } from 'typed-redux-saga';
import { fetchOrThrow } from '@/core/backend/fetchOrThrow';
import { getMedicineService } from '@/services/catalogue/selectors';
import type {
  getInsuranceDetailLoadingAction,
  getInsuranceDetailRefreshLoadingAction,
} from '../actions/detail';
import type { DetailRecord } from '../detail/detailRecord';
import { InsuranceDetailModel } from '../detail/insuranceDetail';
import { getInsurances, getInsurancesArchive } from '../selectors/slice';

type Load = ReturnType<
  typeof getInsuranceDetailLoadingAction | typeof getInsuranceDetailRefreshLoadingAction
>;

/** Reads the number from the lists of policies. */
function* findNumber(key: string) {
  const cards = [...(yield* select(getInsurances)), ...(yield* select(getInsurancesArchive))];
  return cards.find(({ id }) => id === key)?.insuranceNumber;
}

export function* fetchDetail(
  { payload: { key }, apiParams }: Load,
  isActive?: boolean,
): SagaGenerator<InsuranceDetailModel> {
  const record = yield* fetchOrThrow<DetailRecord>(apiParams);
  const NumeroPolizza = record.NumeroPolizza || (yield* findNumber(key));
  return new InsuranceDetailModel(
    { ...record, NumeroPolizza },
    isActive,
    key,
    yield* select(getMedicineService),
  );
}
