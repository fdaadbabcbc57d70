import { delay } from 'typed-redux-saga';
import { fetchOrThrow } from '@/core/backend/fetchOrThrow';
import type { getServicesSearchAutocomplete } from './actions';
import type { Prediction } from './place';

/** In milliseconds. Typing another letter cancels the request before it is sent. */
const DEBOUNCE_DELAY = 300;

export function* serviceSearchAutocomplete({
  payload: { callback },
  apiParams,
}: ReturnType<typeof getServicesSearchAutocomplete>) {
  yield* delay(DEBOUNCE_DELAY);
  const { predictions = [] } = yield* fetchOrThrow<{ predictions?: Prediction[] }>(apiParams, {
    auth: false,
  });
  callback(predictions);
}
