import { ApiPaths } from '@/core/backend/apiPaths';
import type { Agent } from '@/core/demo/actions';
import {
  CHECK_REGISTRATION_STATUS_BY_INSURANCE_LOADING,
  GET_CLIENT_BY_EMAIL_LOADING,
  GET_MOCK_CLIENT_BY_EMAIL_LOADING,
  POST_REGISTRATION_LOADING,
  POST_RESET_USERNAME_LOADING,
  RESET_REGISTRATION_PARAMS,
  SET_MOCK_REGISTRY_FLOW_LOADING,
  SET_REGISTRATION_PARAMS,
} from './actionTypes';
import type { NewAccount, RegistrationInput, RegistrationUserInfo } from './state';

/** Whether the customer should already have an account. */
export type PolicyCheckPurpose = 'alreadyRegistered' | 'toRegister';

export const setRegistrationParams = (fields: RegistrationInput) =>
  ({ type: SET_REGISTRATION_PARAMS, payload: fields }) as const;

export const resetRegistrationParams = () => ({ type: RESET_REGISTRATION_PARAMS }) as const;

export const getClientByEmailLoading = (
  person: Pick<RegistrationUserInfo, 'email' | 'fiscalCode' | 'pIva'>,
) =>
  ({
    type: GET_CLIENT_BY_EMAIL_LOADING,
    payload: person,
    apiParams: {
      apiPath: ApiPaths.getClientUserWeb,
      method: 'post',
      params: { Email: person.email, CodiceFiscale: person.fiscalCode, PartitaIVA: person.pIva },
    },
  }) as const;

export const getMockClientByEmailLoading = (agent: Agent) =>
  ({
    type: GET_MOCK_CLIENT_BY_EMAIL_LOADING,
    payload: agent,
    apiParams: { apiPath: ApiPaths.getClientUserWeb },
  }) as const;

export const checkRegistrationStatusByInsuranceLoadingAction = (
  purpose: PolicyCheckPurpose,
  input: RegistrationInput,
) => ({ type: CHECK_REGISTRATION_STATUS_BY_INSURANCE_LOADING, payload: { purpose, input } }) as const;

export const setMockRegistryFlowLoading = (agent: Agent) =>
  ({ type: SET_MOCK_REGISTRY_FLOW_LOADING, payload: agent }) as const;

/** All in plain text: e-mail and password are encrypted before they are sent. */
export const postRegistrationLoadingAction = (client: RegistrationUserInfo, account: NewAccount) =>
  ({
    type: POST_REGISTRATION_LOADING,
    payload: { client, account },
    apiParams: { apiPath: ApiPaths.postRegistration, method: 'post' },
  }) as const;

/** Changes the login e-mail of this person, or of the signed-in customer. */
export const postResetUsernameLoadingAction = (newEmail: string, personCode?: string) =>
  ({ type: POST_RESET_USERNAME_LOADING, payload: { newEmail, personCode } }) as const;
