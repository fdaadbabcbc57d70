import { onLatest } from '@/core/workers/take';
import { GET_AGENCY_HOURS_LOADING } from '../actionTypes';
import { getAgencyHours } from './getAgencyHours';

export function* actionWatcher() {
  yield onLatest(GET_AGENCY_HOURS_LOADING, getAgencyHours);
}
