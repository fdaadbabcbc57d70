import { onLeading, onLatest } from '@/core/workers/takeActions';
import {
  GET_AGENCY_HOURS_LOADING,
  POST_AGENCY_PHONE_REQUEST_LOADING,
  POST_AGENCY_REQUEST_LOADING,
  POST_USER_REQUEST_LOADING,
} from '../actionTypes';
import { getAgencyHours } from './getAgencyHours';
import { postAgency } from './postAgency';
import { postUserRequest } from './postUserRequest';

export function* actionWatcher() {
  yield onLatest(GET_AGENCY_HOURS_LOADING, getAgencyHours);
  yield onLeading([POST_AGENCY_REQUEST_LOADING, POST_AGENCY_PHONE_REQUEST_LOADING], postAgency);
  yield onLeading(POST_USER_REQUEST_LOADING, postUserRequest);
}
