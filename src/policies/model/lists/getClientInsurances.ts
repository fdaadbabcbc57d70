import { put } from 'typed-redux-saga';
import {
  getInsurancesButtonsLoadingAction,
  getInsurancesErrorAction,
  getInsurancesSuccessAction,
  type getInsurancesLoadingAction,
} from '../actions/lists';
import { fetchInsurances } from './fetchInsurances';
import { getInsuranceIdsButtonsAPI, getOrderedInsurances } from './order';

/** Loads the policies in force and then their buttons, or the archived policies. */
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
