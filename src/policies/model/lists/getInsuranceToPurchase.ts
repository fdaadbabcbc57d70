import { put } from 'typed-redux-saga';
import {
  getInsurancesToPurchaseError,
  getInsurancesToPurchaseSuccess,
  type getInsurancesToPurchaseLoading,
} from '../actions/lists';
import { fetchInsurances } from './fetchInsurances';

export function* getInsuranceToPurchase({ apiParams }: ReturnType<typeof getInsurancesToPurchaseLoading>) {
  try {
    yield* put(getInsurancesToPurchaseSuccess(yield* fetchInsurances(apiParams)));
  } catch {
    yield* put(getInsurancesToPurchaseError());
  }
}
