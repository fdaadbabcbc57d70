import { select, type SagaGenerator } from 'typed-redux-saga';
import { handleMockData } from '@/core/demo/handleMockData';
import { getUseMockData } from '@/core/demo/selectors';
import { untilInterrupted } from '@/core/workers/untilInterrupted';
import { TOKEN_EXPIRED } from './hasResponse';
import type { ApiParams } from './apiParams';
import type { CallOptions } from './callOptions';
import { callRace } from './callRace';
import { isUnauthorized } from './httpClient';
import { logout } from './logout';
import { isExternal } from './externalServices';
import { refreshToken } from './refreshToken';

/**
 * A new token wouldn't help: the identity provider's own rejection is final, and external services take no
 * token.
 */
const skipsTokenRefresh = (call: ApiParams) => !call.apiPath || isExternal(call);

/**
 * Every backend call runs through this worker. It resolves to the body of the response, or to a value without
 * one (see `hasResponse`) once the session is over, and throws when all attempts have failed.
 */
export function* fetchGen<Data = unknown>(
  apiParams: ApiParams,
  options: CallOptions = {},
): SagaGenerator<Data | typeof TOKEN_EXPIRED | undefined> {
  const { interruptAction, skipMock } = options;
  if (!skipMock && (yield* select(getUseMockData))) {
    const recorded = yield* untilInterrupted(handleMockData(apiParams), interruptAction);
    if (recorded) return recorded as Data;
    yield* logout(true);
    return undefined;
  }

  const send = () => callRace<Data>(apiParams, options);

  try {
    return yield* send();
  } catch (error) {
    if (!isUnauthorized(error) || skipsTokenRefresh(apiParams)) throw error;
  }

  if (!(yield* refreshToken(interruptAction))) {
    yield* logout();
    return undefined;
  }

  try {
    return yield* send();
  } catch (error) {
    if (!isUnauthorized(error)) throw error;
    yield* logout();
    return TOKEN_EXPIRED;
  }
}
