/*
 * Keeps the state of the services and of the address lookup. Each handler returns just the fields
 * that its action changes, and a payload arrives as the argument.
 */
import { createReducer, type ActionsOf } from '@/core/createReducer';
import type * as placeActions from '../places/actions';
import type * as actions from './actions';
import { servicesInitialState, type ServicesState } from './state';

type Known = ActionsOf<typeof actions> | ActionsOf<typeof placeActions>;

export const servicesReducer = createReducer<ServicesState, Known>(servicesInitialState, {
  GET_SERVICES_LOADING: () => ({ load: true }),
  GET_SERVICES_SUCCESS: (model) => ({ load: false, error: false, model }),
  GET_SERVICES_ERROR: (model) => ({ load: false, error: true, model }),
  SET_MEDICINE_FIRST_TIME: (medicine) => ({ medicine }),
  // Clears the former address at once, so that it can't pass for that of the new position. After
  // an error none is left.
  GET_SERVICES_ADDRESS_LOOKUP_LOADING: () => ({ addressLookupLoading: true, lookedUpAddress: undefined }),
  GET_SERVICES_ADDRESS_LOOKUP_SUCCESS: (lookedUpAddress) => ({
    addressLookupLoading: false,
    lookedUpAddress,
  }),
  GET_SERVICES_ADDRESS_LOOKUP_ERROR: () => ({ addressLookupLoading: false }),
});
