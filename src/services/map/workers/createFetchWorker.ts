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
export const createFetchWorker = <Response, Call extends Asked>(
  succeed: (response: Response, call: Call, state: RootState) => Action | void,
  fail?: (call: Call) => Action,
) =>
  function* (call: Call) {
    try {
      const response = yield* fetchOrThrow<Response>(call.apiParams, {
        auth: false,
        interruptAction: RESET_GEOLOCATOR_DATA,
      });
      const action = succeed(response, call, yield* select());
      if (action) yield* put(action);
    } catch {
      if (fail) yield* put(fail(call));
    }
  };

interface Search extends Asked {
  payload: object;
  isAroundCustomer?: boolean;
}

/**
 * Creates a worker for a search of places. The result keeps the payload of the search as its `queryKey`. The
 * backend measures distances from the searched place: they are dropped unless the customer is there.
 */
export const createSearchWorker = <Response>(
  read: (response: Response) => ServiceMapItem[],
  succeed: (result: SearchResult) => Action,
  fail: (queryKey: object) => Action,
) =>
  createFetchWorker<Response, Search>(
    (response, { payload, isAroundCustomer }) => {
      const items = read(response);
      return succeed({
        items: isAroundCustomer ? items : items.map((item) => ({ ...item, distance: undefined })),
        queryKey: payload,
      });
    },
    ({ payload }) => fail(payload),
  );
