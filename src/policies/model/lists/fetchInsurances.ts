import type { SagaGenerator } from 'typed-redux-saga';
import type { ApiParams } from '@/core/backend/apiParams';
import { fetchAnswer } from '@/core/backend/fetchAnswer';
import { InsuranceCardModel } from '../cards/insuranceCard';
import type { InsuranceRecord } from '../cards/insuranceRecord';

export function* fetchInsurances(apiParams: ApiParams): SagaGenerator<InsuranceCardModel[]> {
  const records = yield* fetchAnswer<InsuranceRecord[]>(apiParams);
  return records.map((record) => new InsuranceCardModel(record));
}
