import { createReducer, type Made } from '@/core/createReducer';
import type * as actions from './actions';
import { requestsInitialState, type RequestsState } from './state';

export const requestReducer = createReducer<RequestsState, Made<typeof actions>>(requestsInitialState, {
  ADD_PRIVACY_FLAGS: (privacyFlags) => ({ privacyFlags }),
  EDIT_PRIVACY_FLAGS: (changed, { privacyFlags }) => ({ privacyFlags: { ...privacyFlags, ...changed } }),
  REMOVE_PRIVACY_FLAGS: () => ({ privacyFlags: undefined }),
  CLEAN_LOCAL_REQUEST_STATUS: (localRequestsStatus) => ({ localRequestsStatus }),
});
