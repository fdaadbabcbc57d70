import { createReducer, type Made } from '@/core/createReducer';
import type * as actions from './actions';
import { iorpInitialState, type IorpState } from './state';

export const iorpReducer = createReducer<IorpState, Made<typeof actions>>(iorpInitialState, {
  GET_IORP_TICKETS_LOADING: () => ({ loading: true }),
  GET_IORP_TICKETS_SUCCESS: (tickets) => ({ loading: false, tickets }),
  GET_IORP_TICKETS_ERROR: () => ({ loading: false }),
});
