import { createReducer, type ActionsOf } from '@/core/createReducer';
import type * as actions from './actions';
import { registrationInitialState, type RegistrationState } from './state';

export const registrationReducer = createReducer<RegistrationState, ActionsOf<typeof actions>>(
  registrationInitialState,
  {
    SET_REGISTRATION_PARAMS: (fields, { input }) => ({ input: { ...input, ...fields } }),
    RESET_REGISTRATION_PARAMS: () => registrationInitialState,
  },
);
