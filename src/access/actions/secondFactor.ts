/*
 * Builds the actions for the second factor by SMS: listing the enrolled factors, enrolling a phone
 * number, starting a challenge, verifying its code and deleting a factor. The steps depend on each
 * other through ids: a challenge needs the id of an enrollment, and the verification needs that id
 * and the one of the challenge. Every request goes through `mfaCall`, which sets the base address
 * and switches off the defaults. The actions only describe the calls and keep no state between the
 * steps.
 */
import type { ApiParams } from '@/core/backend/apiParams';
import { ApiPaths } from '@/core/backend/apiPaths';
import {
  GET_DELETE_ENROLLMENT_ERROR,
  GET_DELETE_ENROLLMENT_LOADING,
  GET_DELETE_ENROLLMENT_SUCCESS,
  GET_ENROLLMENTS_ERROR,
  GET_ENROLLMENTS_LOADING,
  GET_ENROLLMENTS_SUCCESS,
  GET_SMS_CHALLENGE_INIT_ERROR,
  GET_SMS_CHALLENGE_INIT_LOADING,
  GET_SMS_CHALLENGE_INIT_SUCCESS,
  GET_SMS_CHALLENGE_VERIFY_ERROR,
  GET_SMS_CHALLENGE_VERIFY_LOADING,
  GET_SMS_CHALLENGE_VERIFY_SUCCESS,
  GET_SMS_ENROLLMENT_ERROR,
  GET_SMS_ENROLLMENT_LOADING,
  GET_SMS_ENROLLMENT_SUCCESS,
  RESET_DELETE_ENROLLMENT,
  SAVE_PHONE_NUMBER_MFA,
  SAVE_PHONE_PREFIX_MFA,
  SET_ENROLLMENT_TO_TEST,
  SET_MFA_IS_ENABLED_FROM_REMOTE,
} from '../actionTypes';
import type { ChallengeModel, EnrollmentsModel, Factor } from '../models/mfa';

/**
 * Shared by several calls, which spread it into a new object, so that a header added for one call,
 * such as `Accept-Language`, doesn't reach the others.
 */
const JSON_HEADERS = { 'Content-Type': 'application/json; charset=utf-8', Accept: 'application/json' };

/**
 * The mfa API belongs to the identity provider and doesn't take the default parameters of the other calls.
 */
const mfaCall = (baseUrl: string | undefined, call: ApiParams): ApiParams => ({
  ...call,
  baseUrl,
  removeDefault: true,
  requestClientCode: false,
});

/**
 * The payload is the new value and not a toggle, so dispatching it twice with the same value has
 * the same result.
 */
export const setMfaIsEnabledFromRemote = (enabled: boolean) =>
  ({ type: SET_MFA_IS_ENABLED_FROM_REMOTE, payload: enabled }) as const;

/**
 * `mfaCall` spreads the call first and then sets its own keys, so those win over anything given in
 * the call. If `baseUrl` is omitted, the key is still there with the value undefined.
 */
export const getEnrollmentsLoadingAction = (baseUrl?: string) =>
  ({
    type: GET_ENROLLMENTS_LOADING,
    apiParams: mfaCall(baseUrl, { apiPath: ApiPaths.getEnrollments }),
  }) as const;

export const getEnrollmentsSuccessAction = (enrollments: EnrollmentsModel) =>
  ({ type: GET_ENROLLMENTS_SUCCESS, payload: enrollments }) as const;

export const getEnrollmentsErrorAction = () => ({ type: GET_ENROLLMENTS_ERROR }) as const;

/**
 * Carries the whole factor rather than its id, so a reader needn't look it up in the list of
 * enrollments.
 */
export const setEnrollmentToTest = (factor: Factor) =>
  ({ type: SET_ENROLLMENT_TO_TEST, payload: factor }) as const;

/**
 * Number and prefix are saved by separate actions, while the enrollment takes them as one string:
 * whoever dispatches it has to join them first, for instance `+39` and `333` to `+39333`.
 */
export const savePhoneNumberInput = (number: string) =>
  ({ type: SAVE_PHONE_NUMBER_MFA, payload: number }) as const;

export const savePhonePrefixInput = (prefix: string) =>
  ({ type: SAVE_PHONE_PREFIX_MFA, payload: prefix }) as const;

/** `phoneNumber` includes the international prefix. */
export const getSmsEnrollmentLoadingAction = (sms: { baseUrl?: string; phoneNumber: string }) =>
  ({
    type: GET_SMS_ENROLLMENT_LOADING,
    apiParams: mfaCall(sms.baseUrl, {
      apiPath: ApiPaths.getSmsEnrollment,
      method: 'post',
      headers: { ...JSON_HEADERS },
      params: { enabled: true, phoneNumber: sms.phoneNumber },
    }),
  }) as const;

export const getSmsEnrollmentSuccessAction = (factor: Factor) =>
  ({ type: GET_SMS_ENROLLMENT_SUCCESS, payload: factor }) as const;

export const getSmsEnrollmentErrorAction = () => ({ type: GET_SMS_ENROLLMENT_ERROR }) as const;

/**
 * The enrollment id becomes part of the path: `e1` gives a path that ends in `/e1/verifications`.
 * The id therefore has to be known before this action is created.
 */
export const getSmsChallengeInitLoadingAction = (challenge: {
  baseUrl?: string;
  enrollmentId: string;
  correlationNumber: string;
}) =>
  ({
    type: GET_SMS_CHALLENGE_INIT_LOADING,
    apiParams: mfaCall(challenge.baseUrl, {
      apiPath: `${ApiPaths.getSmsEnrollment}/${challenge.enrollmentId}/verifications`,
      method: 'post',
      headers: { ...JSON_HEADERS, 'Accept-Language': 'it' },
      params: { correlation: challenge.correlationNumber },
    }),
  }) as const;

export const getSmsChallengeInitSuccessAction = (challenge: ChallengeModel) =>
  ({ type: GET_SMS_CHALLENGE_INIT_SUCCESS, payload: challenge }) as const;

export const getSmsChallengeInitErrorAction = () => ({ type: GET_SMS_CHALLENGE_INIT_ERROR }) as const;

/**
 * Extends the path of the challenge by its id: enrollment `e1` and challenge `c7` end in
 * `/e1/verifications/c7`. Both ids must belong to the same challenge as the code that the customer
 * typed; only the code travels in `params`.
 */
export const getSmsChallengeVerifyLoadingAction = (code: {
  baseUrl?: string;
  enrollmentId: string;
  challengeId: string;
  otpCode: string;
}) =>
  ({
    type: GET_SMS_CHALLENGE_VERIFY_LOADING,
    apiParams: mfaCall(code.baseUrl, {
      apiPath: `${ApiPaths.getSmsEnrollment}/${code.enrollmentId}/verifications/${code.challengeId}`,
      method: 'post',
      headers: { ...JSON_HEADERS },
      params: { otp: code.otpCode },
    }),
  }) as const;

/**
 * Neither outcome has a payload, so the type alone tells whether the code was accepted.
 */
export const getSmsChallengeVerifySuccessAction = () => ({ type: GET_SMS_CHALLENGE_VERIFY_SUCCESS }) as const;
export const getSmsChallengeVerifyErrorAction = () => ({ type: GET_SMS_CHALLENGE_VERIFY_ERROR }) as const;

/**
 * The path is built on that of the list of enrollments, with `smsotp` and the id added, and not on
 * the SMS path that the challenges use. The id is in the path, so the call has no `params`.
 */
export const getDeleteEnrollmentLoadingAction = (factor: { baseUrl?: string; enrollmentId: string }) =>
  ({
    type: GET_DELETE_ENROLLMENT_LOADING,
    apiParams: mfaCall(factor.baseUrl, {
      apiPath: `${ApiPaths.getEnrollments}/smsotp/${factor.enrollmentId}`,
      method: 'delete',
      headers: { ...JSON_HEADERS },
    }),
  }) as const;

export const getDeleteEnrollmentSuccessAction = () => ({ type: GET_DELETE_ENROLLMENT_SUCCESS }) as const;
export const getDeleteEnrollmentErrorAction = () => ({ type: GET_DELETE_ENROLLMENT_ERROR }) as const;
export const resetDeleteEnrollmentAction = () => ({ type: RESET_DELETE_ENROLLMENT }) as const;
