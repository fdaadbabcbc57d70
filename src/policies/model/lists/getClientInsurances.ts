import { put } from 'typed-redux-saga';
import {
  getInsurancesButtonsLoadingAction,
  getInsurancesErrorAction,
  getInsurancesSuccessAction,
  type getInsurancesLoadingAction,
} from '../actions/lists';
import { fetchInsurances } from './fetchInsurances';
import { getInsuranceIdsButtonsAPI, getOrderedInsurances } from './order';

/** The policies in force, whose buttons follow, or the archived ones. */
export function* getClientInsurances({
  apiParams,
  payload: inForce,
}: ReturnType<typeof getInsurancesLoadingAction>) {
  try {
    const cards = getOrderedInsurances(yield* fetchInsurances(apiParams));
    yield* put(getInsurancesSuccessAction(cards, inForce));
    if (inForce) yield* put(getInsurancesButtonsLoadingAction(getInsuranceIdsButtonsAPI(cards)));
  } catch {
    yield* put(getInsurancesErrorAction(inForce));
  }
}
