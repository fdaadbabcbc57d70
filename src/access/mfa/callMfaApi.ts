import type { SagaGenerator } from 'typed-redux-saga';
import type { ApiParams } from '@/core/backend/apiParams';
import type { CallOptions } from '@/core/backend/callOptions';
import { fetchOrThrow } from '@/core/backend/fetchOrThrow';
import { GET_SMS_CHALLENGE_VERIFY_SUCCESS } from '../actionTypes';

/** The identity provider's factors open with the access token. Once the customer is in, nobody waits for them. */
export const callMfaApi = <Answer = unknown>(apiParams: ApiParams, options: CallOptions = {}) =>
  fetchOrThrow<Answer>(apiParams, {
    ...options,
    useAccessToken: true,
    interruptAction: GET_SMS_CHALLENGE_VERIFY_SUCCESS,
  });

/** What the provider begins has an id; without one nothing was sent to the customer's phone. */
export function* callMfaApiForId<Begun extends { id: string }>(apiParams: ApiParams): SagaGenerator<Begun> {
  const begun = yield* callMfaApi<Begun>(apiParams);
  if (!begun.id) throw new Error('The identity provider began nothing');
  return begun;
}

/** An empty list of errors tells of none. */
const isSaid = (value: unknown) => Boolean(Array.isArray(value) ? value.length : value);

const tellsError = (record: object) =>
  Object.entries(record).some(([name, value]) =>
    /success/i.test(name) ? value === false : /error|message|^fault/i.test(name) && isSaid(value),
  );

const confirms = (answer: unknown) =>
  typeof answer === 'string' ? answer.trim() === '' : answer !== false && !tellsError(Object(answer));

/** The provider confirms with an empty answer or a record; a web page or the record of an error is a refusal. */
export function* callMfaApiForSuccess(apiParams: ApiParams, options?: CallOptions): SagaGenerator<void> {
  if (!confirms(yield* callMfaApi(apiParams, options))) throw new Error('The identity provider refused');
}
