import type { SagaGenerator } from 'typed-redux-saga';
import type { ApiParams } from '@/core/backend/apiParams';
import type { CallOptions } from '@/core/backend/callOptions';
import { fetchAnswer } from '@/core/backend/fetchAnswer';
import { GET_SMS_CHALLENGE_VERIFY_SUCCESS } from '../actionTypes';

/** The identity provider's factors open with the access token. Once the customer is in, nobody waits for them. */
export const fetchFactors = <Answer = unknown>(apiParams: ApiParams, options: CallOptions = {}) =>
  fetchAnswer<Answer>(apiParams, {
    ...options,
    useAccessToken: true,
    interruptAction: GET_SMS_CHALLENGE_VERIFY_SUCCESS,
  });

/** What the provider begins has an id; without one nothing was sent to the customer's phone. */
export function* begin<Begun extends { id: string }>(apiParams: ApiParams): SagaGenerator<Begun> {
  const begun = yield* fetchFactors<Begun>(apiParams);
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
export function* confirm(apiParams: ApiParams, options?: CallOptions): SagaGenerator<void> {
  if (!confirms(yield* fetchFactors(apiParams, options))) throw new Error('The identity provider refused');
}
