import type {
  getClientByEmailSuccess,
  getClientByInsuranceSuccess,
  resetRegistrationParams,
  setRegistrationParams,
  setRegistrationTypeAction,
} from './actions';
import {
  GET_CLIENT_BY_EMAIL_SUCCESS,
  GET_CLIENT_BY_INSURANCE_SUCCESS,
  RESET_REGISTRATION_PARAMS,
  SET_REGISTRATION_PARAMS,
  SET_REGISTRATION_TYPE,
} from './actionTypes';
import { registrationInitialState, type RegistrationState } from './state';

type RegistrationAction = ReturnType<
  | typeof getClientByEmailSuccess
  | typeof getClientByInsuranceSuccess
  | typeof resetRegistrationParams
  | typeof setRegistrationParams
  | typeof setRegistrationTypeAction
>;

export const registrationReducer = (
  state: RegistrationState = registrationInitialState,
  action: RegistrationAction,
): RegistrationState => {
  switch (action.type) {
    case SET_REGISTRATION_TYPE:
      return { ...state, type: action.payload };
    case SET_REGISTRATION_PARAMS:
      return { ...state, input: { ...state.input, ...action.payload } };
    case RESET_REGISTRATION_PARAMS:
      return { type: state.type, input: {} };
    case GET_CLIENT_BY_EMAIL_SUCCESS:
    case GET_CLIENT_BY_INSURANCE_SUCCESS:
      return { ...state, user: action.payload };
    default:
      return state;
  }
};
