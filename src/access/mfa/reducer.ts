import { createReducer } from '@/core/createReducer';
import { failed, idle, loading } from '@/core/loadState';
import type { AuthAction } from '../actions/authAction';
import { initialMfaState, type MfaState } from '../state';

/** The mfa API has the URL of the token endpoint, up to its version ("/v1.0"). */
const getMfaBaseUrl = (tokenUrl: string) => /^(?:\w+:\/\/)?.*?(?=\/v|$)/.exec(tokenUrl)?.[0];

const usedRetriesOf = ({ challengeSms }: MfaState) => challengeSms?.verify?.usedRetries ?? 0;

const verifying = (state: MfaState, verify: typeof idle & { usedRetries?: number }) => ({
  challengeSms: { ...idle, ...state.challengeSms, verify: { usedRetries: usedRetriesOf(state), ...verify } },
});

export const mfaReducer = createReducer<MfaState, AuthAction>(initialMfaState, {
  GET_LOGIN_URL_SUCCESS: ({ url }) => ({ baseUrl: getMfaBaseUrl(url) }),
  SET_MFA_IS_ENABLED_FROM_REMOTE: (isEnabledFromRemote) => ({ isEnabledFromRemote }),
  // Every login needs a new code. A login made while MFA was off stays valid if MFA is switched on later.
  POST_LOGIN_SUCCESS: (_, { isEnabledFromRemote }) => ({ isAuth: !isEnabledFromRemote }),

  GET_ENROLLMENTS_LOADING: () => ({ enrollments: loading }),
  GET_ENROLLMENTS_SUCCESS: (data) => ({ enrollments: { ...idle, data } }),
  GET_ENROLLMENTS_ERROR: () => ({ enrollments: failed }),
  SET_ENROLLMENT_TO_TEST: (enrollment) => ({ enrollment }),

  SAVE_PHONE_NUMBER_MFA: (number, { phoneNumberInput }) => ({
    phoneNumberInput: { ...phoneNumberInput, dataToSend: { ...phoneNumberInput.dataToSend, number } },
  }),
  SAVE_PHONE_PREFIX_MFA: (prefix, { phoneNumberInput }) => ({
    phoneNumberInput: { ...phoneNumberInput, dataToSend: { ...phoneNumberInput.dataToSend, prefix } },
  }),
  GET_SMS_ENROLLMENT_LOADING: (_, { phoneNumberInput }) => ({
    phoneNumberInput: { ...phoneNumberInput, ...loading },
  }),
  GET_SMS_ENROLLMENT_SUCCESS: (enrollment, { phoneNumberInput }) => ({
    enrollment,
    phoneNumberInput: { ...phoneNumberInput, ...idle, data: enrollment },
  }),
  GET_SMS_ENROLLMENT_ERROR: (_, { phoneNumberInput }) => ({
    phoneNumberInput: { ...phoneNumberInput, ...failed },
  }),

  GET_SMS_CHALLENGE_INIT_LOADING: () => ({ challengeSms: loading }),
  GET_SMS_CHALLENGE_INIT_SUCCESS: (data) => ({
    challengeSms: { ...idle, data, verify: { ...idle, usedRetries: 0 } },
    phoneNumberInput: initialMfaState.phoneNumberInput,
  }),
  GET_SMS_CHALLENGE_INIT_ERROR: () => ({ challengeSms: failed }),

  GET_SMS_CHALLENGE_VERIFY_LOADING: (_, state) =>
    verifying(state, { ...loading, usedRetries: usedRetriesOf(state) + 1 }),
  GET_SMS_CHALLENGE_VERIFY_SUCCESS: (_, state) => ({ ...verifying(state, idle), isAuth: true }),
  GET_SMS_CHALLENGE_VERIFY_ERROR: (_, state) => verifying(state, failed),

  GET_DELETE_ENROLLMENT_LOADING: () => ({ deleteEnrollment: { ...loading, success: false } }),
  GET_DELETE_ENROLLMENT_SUCCESS: () => ({ deleteEnrollment: { ...idle, success: true } }),
  GET_DELETE_ENROLLMENT_ERROR: () => ({ deleteEnrollment: { ...failed, success: false } }),
  RESET_DELETE_ENROLLMENT: () => ({ deleteEnrollment: { ...idle, success: false } }),
});
