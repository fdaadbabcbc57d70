import { createReducer, type Made } from '@/core/createReducer';
import type * as actions from './actions';
import { loyaltiesInitialState, type LoyaltiesState } from './state';

export const loyaltiesReducer = createReducer<LoyaltiesState, Made<typeof actions>>(loyaltiesInitialState, {
  SET_JAKALA_STATUS_VALUE: (status) => ({ status }),
});
