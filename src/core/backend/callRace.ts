import { call, cancel, delay, race, take, type SagaGenerator } from 'typed-redux-saga';
import { DO_LOGOUT_SUCCESS } from '@/core/session';
import type { ApiParams } from './apiParams';
import { getRequest } from './getRequest';
import { hasExpired, type CallHandle } from './httpClient';
import { makeCall } from './makeCall';

const PAUSE = 1000;

/** An expired session ends the attempts at once: the same token would be refused again. */
function* attempt<Answer>(handle: CallHandle, retries: number): SagaGenerator<Answer> {
  for (let left = retries; ; left--) {
    try {
      const { data } = yield* call(handle.call<Answer>);
      return data;
    } catch (failure) {
      if (left <= 1 || hasExpired(failure)) throw failure;
    }
    yield* delay(PAUSE);
  }
}

/** Sends one call, with its attempts. The interrupt ends the call and the worker that waits for it. */
export function* callRace<Answer>(
  apiParams: ApiParams,
  auth: boolean,
  retries = 3,
  interruptAction: string = DO_LOGOUT_SUCCESS,
  useAccessToken = false,
): SagaGenerator<Answer> {
  const request = yield* getRequest(apiParams, auth, useAccessToken);
  const handle = makeCall(request);

  const { interrupt, answer } = yield* race({
    answer: attempt<Answer>(handle, retries),
    interrupt: take(interruptAction),
  });
  if (interrupt) {
    handle.cancel();
    yield* cancel();
  }
  return answer as Answer;
}
