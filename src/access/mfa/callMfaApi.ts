import type { SagaGenerator } from 'typed-redux-saga';
import type { ApiParams } from '@/core/backend/apiParams';
import type { CallOptions } from '@/core/backend/callOptions';
import { fetchOrThrow } from '@/core/backend/fetchOrThrow';
import { GET_SMS_CHALLENGE_VERIFY_SUCCESS } from '../actionTypes';

/**
 * Calls the mfa API of the identity provider, which takes the access token. Cancelled once the SMS code is
 * verified.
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

/** An empty list of errors doesn't count as an error. */
const hasContent = (value: unknown) => Boolean(Array.isArray(value) ? value.length : value);

const isErrorRecord = (record: object) =>
  Object.entries(record).some(([name, value]) =>
    /success/i.test(name) ? value === false : /error|message|^fault/i.test(name) && hasContent(value),
  );

const isSuccess = (response: unknown) =>
  typeof response === 'string'
    ? response.trim() === ''
    : response !== false && !isErrorRecord(Object(response));

/** Throws unless the response is empty or a record without an error. A web page counts as an error. */
export function* callMfaApiForSuccess(apiParams: ApiParams, options?: CallOptions): SagaGenerator<void> {
  if (!isSuccess(yield* callMfaApi(apiParams, options)))
    throw new Error('The identity provider reported an error');
}
