import { all, take } from 'typed-redux-saga';
import { enableTours } from '@/ui/tour/enableTours';
import type {
  getJakalaInstantWinErrorAction,
  getJakalaInstantWinSuccessAction,
  getJakalaSaldoPuntiErrorAction,
  getJakalaSaldoPuntiSuccessAction,
  getJakalaSSOInfoSuccessAction,
  resetJakalaLoadingAction,
} from '../actions';
import {
  GET_JAKALA_INSTANT_WIN_ERROR,
  GET_JAKALA_INSTANT_WIN_SUCCESS,
  GET_JAKALA_SALDO_PUNTI_ERROR,
  GET_JAKALA_SALDO_PUNTI_SUCCESS,
  RESET_JAKALA_LOADING,
} from '../actionTypes';

type PointsEnd = ReturnType<
  | typeof getJakalaSaldoPuntiSuccessAction
  | typeof getJakalaSaldoPuntiErrorAction
  | typeof resetJakalaLoadingAction
>;
type ContestsEnd = ReturnType<
  typeof getJakalaInstantWinSuccessAction | typeof getJakalaInstantWinErrorAction
>;

/**
 * Waits until points and contests are loaded: they decide whether the tour has a loyalty step. Closed
 * contests count, too.
 */
export function* enableToursAfterLoyalty(_: ReturnType<typeof getJakalaSSOInfoSuccessAction>) {
  const [points, contests] = yield* all([
    take<PointsEnd>([GET_JAKALA_SALDO_PUNTI_SUCCESS, GET_JAKALA_SALDO_PUNTI_ERROR, RESET_JAKALA_LOADING]),
    take<ContestsEnd>([GET_JAKALA_INSTANT_WIN_SUCCESS, GET_JAKALA_INSTANT_WIN_ERROR]),
  ]);
  const hasLoyaltyStep =
    points.type === GET_JAKALA_SALDO_PUNTI_SUCCESS ||
    (contests.type === GET_JAKALA_INSTANT_WIN_SUCCESS && contests.payload.length > 0);

  yield* enableTours(hasLoyaltyStep);
}
