import { onLatest } from '@/core/workers/takeActions';
import * as types from './actionTypes';
import * as lists from './workers/lists';
import { searches } from './workers/searches';

export function* actionWatcher() {
  for (const [type, search] of Object.entries(searches)) yield onLatest(type, search);

  yield onLatest(types.GET_AGENTS_LOADING, lists.getAgents);
  yield onLatest(types.GET_HEALTH_PRODUCTS_LOADING, lists.getHealthProducts);
  yield onLatest(types.GET_NATIONS_LIST_LOADING, lists.getNationsList);
  yield onLatest(types.GET_SPECIALIZATIONS_LOADING, lists.fetchSpecializations);
  yield onLatest(types.GET_DOCTORS_LIST_LOADING, lists.getDoctorList);
  yield onLatest(
    types.GET_HEALTH_FACILITY_SPECIALIZATIONS_DOCTORS_LOADING,
    lists.getHealthFacilitySpecializationsDoctors,
  );
}
