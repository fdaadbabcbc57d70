import { put } from 'typed-redux-saga';
import {
  getInsurancesButtonsLoadingAction,
  getInsurancesRefreshErrorAction,
  getInsurancesRefreshSuccessAction,
  type getInsurancesRefreshLoadingAction,
} from '../actions/lists';
import { fetchInsurances } from './fetchInsurances';
import { getClientInsurancesRefreshed } from './getClientInsurancesRefreshed';
import { getInsuranceIdsButtonsAPI, getOrderedInsurances } from './order';

/** Reloads all policies in force, bypassing the backend's cache. */
export function* getRefreshedClientInsurances({
  apiParams,
}: ReturnType<typeof getInsurancesRefreshLoadingAction>) {
  try {
    const cards = getOrderedInsurances(yield* fetchInsurances(apiParams));
    yield* getClientInsurancesRefreshed(false);
    yield* put(getInsurancesRefreshSuccessAction(cards));
    yield* put(getInsurancesButtonsLoadingAction(getInsuranceIdsButtonsAPI(cards)));
  } catch {
    yield* put(getInsurancesRefreshErrorAction());
  }
}
