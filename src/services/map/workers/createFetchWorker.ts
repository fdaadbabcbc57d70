import type { Action } from 'redux';
import { put, select } from 'typed-redux-saga';
import type { ApiParams } from '@/core/backend/apiParams';
import { fetchOrThrow } from '@/core/backend/fetchOrThrow';
import type { RootState } from '@/core/state';
import { RESET_GEOLOCATOR_DATA } from '../actionTypes';
import type { SearchResult, ServiceMapItem } from '../models/serviceMapItem';

interface Asked {
  type: string;
  apiParams: ApiParams;
}

/**
 * Creates a worker that fetches, and puts the action that `succeed` returns. Cancelled when the map is reset.
 */
export const createFetchWorker = <Answer, Call extends Asked>(
  succeed: (answer: Answer, call: Call, state: RootState) => Action | void,
  fail?: (call: Call) => Action,
) =>
  function* (call: Call) {
    try {
      const answer = yield* fetchOrThrow<Answer>(call.apiParams, {
        auth: false,
        interruptAction: RESET_GEOLOCATOR_DATA,
      });
      const action = succeed(answer, call, yield* select());
      if (action) yield* put(action);
    } catch {
      if (fail) yield* put(fail(call));
    }
  };

/** Creates a worker for a search of places. The result keeps the payload of the search as its `queryKey`. */
export const createSearchWorker = <Answer>(
  read: (answer: Answer) => ServiceMapItem[],
  succeed: (result: SearchResult) => Action,
  fail: (queryKey: object) => Action,
) =>
  createFetchWorker<Answer, Asked & { payload: object }>(
    (answer, { payload }) => succeed({ items: read(answer), queryKey: payload }),
    ({ payload }) => fail(payload),
  );
