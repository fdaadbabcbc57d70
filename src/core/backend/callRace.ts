import { call, cancelled, delay, type SagaGenerator } from 'typed-redux-saga';
import { untilInterrupted } from '@/core/workers/untilInterrupted';
import { singleAttempt } from '@/platform/network/singleAttempt';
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
function* attempt<Data>(handle: CallHandle, retries: number, acceptsWebPage: boolean): SagaGenerator<Data> {
  try {
    for (let left = retries; ; left--) {
      try {
        const { data } = yield* call(handle.call<Data>);
        if (acceptsWebPage || !isWebPage(data)) return data;
        throw new Error('The gateway responded with a web page');
      } catch (error) {
        if (left <= 1 || isUnauthorized(error)) throw error;
      }
      yield* delay(RETRY_DELAY);
    }
  } finally {
    if (yield* cancelled()) handle.cancel();
  }
}

/** Sends one call with its retries, until the interrupt cancels it. */
export function* callRace<Data>(
  apiParams: ApiParams,
  {
    acceptsWebPage = false,
    auth = true,
    interruptAction,
    retries = getMaxAttempts(apiParams),
    useAccessToken = false,
  }: CallOptions,
): SagaGenerator<Data> {
  const request = yield* getRequest(apiParams, auth, useAccessToken);
  const headers = { ...request.headers, ...(retries === 1 && singleAttempt) };
  const handle = makeCall({ ...request, headers });
  return yield* untilInterrupted(attempt<Data>(handle, retries, acceptsWebPage), interruptAction);
}
