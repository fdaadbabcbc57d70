import { delay, put, select } from 'typed-redux-saga';
import { getUseMockData } from '@/core/demo/selectors';
import { getInsurancesLoadingAction, getInsurancesToPurchaseLoading } from '../actions/lists';
import { clearCacheInsurances } from '../cache/actions';

/** Demo data loads immediately; without this delay (in ms) the refresh wouldn't be visible. */
const DEMO_PAUSE = 2000;

/** Reloads everything that a refresh may have changed. */
export function* getClientInsurancesRefreshed(withInForce: boolean) {
  if (yield* select(getUseMockData)) yield* delay(DEMO_PAUSE);
  yield* put(clearCacheInsurances());
  if (withInForce) yield* put(getInsurancesLoadingAction());
  yield* put(getInsurancesLoadingAction(false));
  yield* put(getInsurancesToPurchaseLoading());
}
