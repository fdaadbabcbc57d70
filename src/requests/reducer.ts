import type {
  addPrivacyFlags,
  cleanLocalRequestStatusAction,
  editPrivacyFlags,
  removePrivacyFlags,
} from './actions';
import {
  ADD_PRIVACY_FLAGS,
  CLEAN_LOCAL_REQUEST_STATUS,
  EDIT_PRIVACY_FLAGS,
  REMOVE_PRIVACY_FLAGS,
} from './actionTypes';
import { requestsInitialState, type RequestsState } from './state';

type RequestsAction = ReturnType<
  | typeof addPrivacyFlags
  | typeof cleanLocalRequestStatusAction
  | typeof editPrivacyFlags
  | typeof removePrivacyFlags
>;

export const requestReducer = (
  state: RequestsState = requestsInitialState,
  action: RequestsAction,
): RequestsState => {
  switch (action.type) {
    case ADD_PRIVACY_FLAGS:
      return { ...state, privacyFlags: action.payload };
    case EDIT_PRIVACY_FLAGS:
      return { ...state, privacyFlags: { ...state.privacyFlags, ...action.payload } };
    case REMOVE_PRIVACY_FLAGS: {
      const { privacyFlags, ...rest } = state;
      return rest;
    }
    case CLEAN_LOCAL_REQUEST_STATUS:
      return { ...state, localRequestsStatus: action.payload };
    default:
      return state;
  }
};
