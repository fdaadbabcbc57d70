import { onLeading, onLatest } from '@/core/workers/takeActions';
import * as types from './actionTypes';
import { servicesAddressLookup } from './servicesAddressLookup';
import { serviceSearchAutocomplete } from './serviceSearchAutocomplete';
import { serviceSearchGeocode } from './serviceSearchGeocode';

export function* actionWatcher() {
  yield onLatest(types.GET_SERVICES_SEARCH_AUTOCOMPLETE, serviceSearchAutocomplete);
  yield onLatest(types.GET_SERVICES_ADDRESS_LOOKUP_LOADING, servicesAddressLookup);
  yield onLeading(types.GET_SERVICES_SEARCH_GEOCODE, serviceSearchGeocode);
}
