import { put, select, type SagaGenerator } from 'typed-redux-saga';
import type { PressedButton } from '../../additionalInfo/additionalInfo';
import { startAttempt } from './actions';
import { getAttempt } from './selectors';
import type { Attempt, AttemptKind } from './state';

/** Starts an operation, or continues it if the backend has accepted a part of it. */
export function* resumeAttempt(
  kind: AttemptKind,
  button: PressedButton,
  refund?: string,
): SagaGenerator<Attempt> {
  yield* put(startAttempt(kind, button, refund));
  return (yield* select(getAttempt, kind, button))!;
}
