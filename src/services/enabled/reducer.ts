import { createReducer, type Made } from '@/core/createReducer';
import type * as actions from './actions';
import { servicesInitialState, type ServicesState } from './state';

export const servicesReducer = createReducer<ServicesState, Made<typeof actions>>(servicesInitialState, {
  GET_SERVICES_LOADING: () => ({ load: true }),
  GET_SERVICES_SUCCESS: (model) => ({ load: false, error: false, model }),
  GET_SERVICES_ERROR: (model) => ({ load: false, error: true, model }),
  SET_MEDICINE_FIRST_TIME: (medicine) => ({ medicine }),
});
