import type { SagaGenerator } from 'typed-redux-saga';
import type { ApiParams } from '@/core/backend/apiParams';
import type { CallOptions } from '@/core/backend/callOptions';
import { fetchOrThrow } from '@/core/backend/fetchOrThrow';
import { GET_SMS_CHALLENGE_VERIFY_SUCCESS } from '../actionTypes';

/**
 * Calls the mfa API of the identity provider, which takes the access token. The status of the response tells
 * whether the call has succeeded. Cancelled once the SMS code is verified.
 */
export const callMfaApi = <Response = unknown>(apiParams: ApiParams, options: CallOptions = {}) =>
  fetchOrThrow<Response>(apiParams, {
    ...options,
    useAccessToken: true,
    interruptAction: GET_SMS_CHALLENGE_VERIFY_SUCCESS,
  });

/** Throws if the response has no `id`: then no SMS was sent. */
export function* callMfaApiForId<Response extends { id: string }>(
  apiParams: ApiParams,
): SagaGenerator<Response> {
  const response = yield* callMfaApi<Response>(apiParams);
  if (!response.id) throw new Error('The response has no id');
  return response;
}
