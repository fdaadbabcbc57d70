import type { SagaGenerator } from 'typed-redux-saga';
import type { ApiParams } from '@/core/backend/apiParams';
import { fetchOrThrow } from '@/core/backend/fetchOrThrow';
import { readEach } from '@/core/backend/readEach';
import { InsuranceCardModel } from '../cards/insuranceCard';
import type { InsuranceRecord } from '../cards/insuranceRecord';

export function* fetchInsurances(apiParams: ApiParams): SagaGenerator<InsuranceCardModel[]> {
  const records = yield* fetchOrThrow<InsuranceRecord[]>(apiParams);
  return readEach(records, (record) => new InsuranceCardModel(record));
}
