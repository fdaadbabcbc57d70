import { call, cancelled, delay, type SagaGenerator } from 'typed-redux-saga';
import { untilInterrupted } from '@/core/workers/untilInterrupted';
import type { ApiParams } from './apiParams';
import type { CallOptions } from './callOptions';
import { getMaxAttempts } from './nonRetriableCalls';
import { getRequest } from './getRequest';
import { isUnauthorized, type CallHandle } from './httpClient';
import { makeCall } from './makeCall';

const RETRY_DELAY = 1000;

/** During maintenance the gateway may respond with a web page and status 200. */
const isWebPage = (data: unknown) => typeof data === 'string' && /^\s*<[!a-z]/i.test(data);

/** Doesn't retry after the session has expired: the same token would be rejected again. */
function* attempt<Answer>(handle: CallHandle, retries: number): SagaGenerator<Answer> {
  try {
    for (let left = retries; ; left--) {
      try {
        const { data } = yield* call(handle.call<Answer>);
        if (!isWebPage(data)) return data;
        throw new Error('A web page came in place of an answer');
      } catch (failure) {
        if (left <= 1 || isUnauthorized(failure)) throw failure;
      }
      yield* delay(RETRY_DELAY);
    }
  } finally {
    if (yield* cancelled()) handle.cancel();
  }
}

/** Sends one call with its retries, until the interrupt cancels it. */
export function* callRace<Answer>(
  apiParams: ApiParams,
  { auth = true, retries = getMaxAttempts(apiParams), interruptAction, useAccessToken = false }: CallOptions,
): SagaGenerator<Answer> {
  const request = yield* getRequest(apiParams, auth, useAccessToken);
  return yield* untilInterrupted(attempt<Answer>(makeCall(request), retries), interruptAction);
}
