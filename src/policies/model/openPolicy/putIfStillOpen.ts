import type { Action } from 'redux';
import { put, select } from 'typed-redux-saga';
import { getOpenPolicy } from '../selectors/slice';

/** Puts the action unless another policy has been opened meanwhile. */
export function* putIfStillOpen(key: string | undefined, action: Action) {
  const open = yield* select(getOpenPolicy);
  if (open.key === key) yield* put(action);
}
