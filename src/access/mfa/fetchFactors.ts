import type { SagaGenerator } from 'typed-redux-saga';
import type { ApiParams } from '@/core/backend/apiParams';
import type { CallOptions } from '@/core/backend/callOptions';
import { fetchAnswer } from '@/core/backend/fetchAnswer';

/** The identity provider's factors open with the access token. */
export const fetchFactors = <Answer = unknown>(apiParams: ApiParams, options: CallOptions = {}) =>
  fetchAnswer<Answer>(apiParams, { ...options, useAccessToken: true });

/** What the provider begins has an id; without one nothing was sent to the customer's phone. */
export function* begin<Begun extends { id: string }>(apiParams: ApiParams): SagaGenerator<Begun> {
  const begun = yield* fetchFactors<Begun>(apiParams);
  if (!begun.id) throw new Error('The identity provider began nothing');
  return begun;
}
