import type { setJakalaStatusValueAction } from './actions';
import { SET_JAKALA_STATUS_VALUE } from './actionTypes';
import { loyaltiesInitialState, type LoyaltiesState } from './state';

type LoyaltiesAction = ReturnType<typeof setJakalaStatusValueAction>;

export const loyaltiesReducer = (
  state: LoyaltiesState = loyaltiesInitialState,
  action: LoyaltiesAction,
): LoyaltiesState => (action.type === SET_JAKALA_STATUS_VALUE ? { ...state, status: action.payload } : state);
