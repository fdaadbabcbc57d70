import { delay } from 'typed-redux-saga';
import { fetchAnswer } from '@/core/backend/fetchAnswer';
import type { getServicesSearchAutocomplete } from './actions';
import type { Prediction } from './answers';

/** Whoever types on cancels the question before it is asked. */
const PAUSE = 300;

export function* serviceSearchAutocomplete({
  payload: { callback },
  apiParams,
}: ReturnType<typeof getServicesSearchAutocomplete>) {
  yield* delay(PAUSE);
  const { predictions = [] } = yield* fetchAnswer<{ predictions?: Prediction[] }>(apiParams, { auth: false });
  callback(predictions);
}
