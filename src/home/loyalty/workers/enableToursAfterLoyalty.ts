import type { Action } from 'redux';
import { all, take } from 'typed-redux-saga';
import { enableTours } from '@/ui/tour/enableTours';
import type {
  getJakalaInstantWinSuccessAction,
  getJakalaSaldoPuntiSuccessAction,
  getJakalaSSOInfoSuccessAction,
  resetJakalaLoadingAction,
} from '../actions';
import {
  GET_JAKALA_INSTANT_WIN_SUCCESS,
  GET_JAKALA_SALDO_PUNTI_SUCCESS,
  RESET_JAKALA_LOADING,
} from '../actionTypes';
import type { LoyaltyPart } from '../state';

type Reset = ReturnType<typeof resetJakalaLoadingAction>;

const endOf = (success: string, part: LoyaltyPart) => (action: Action) =>
  action.type === success || (action.type === RESET_JAKALA_LOADING && (action as Reset).payload === part);

/**
 * Waits until points and contests are loaded: they decide whether the tour has a loyalty step. Closed
 * contests count, too.
 */
export function* enableToursAfterLoyalty(_: ReturnType<typeof getJakalaSSOInfoSuccessAction>) {
  const [points, contests] = yield* all([
    take<ReturnType<typeof getJakalaSaldoPuntiSuccessAction> | Reset>(
      endOf(GET_JAKALA_SALDO_PUNTI_SUCCESS, 'catalogPoints'),
    ),
    take<ReturnType<typeof getJakalaInstantWinSuccessAction> | Reset>(
      endOf(GET_JAKALA_INSTANT_WIN_SUCCESS, 'instantWin'),
    ),
  ]);
  const hasLoyaltyStep =
    points.type === GET_JAKALA_SALDO_PUNTI_SUCCESS ||
    (contests.type === GET_JAKALA_INSTANT_WIN_SUCCESS && contests.payload.length > 0);

  yield* enableTours(hasLoyaltyStep);
}
