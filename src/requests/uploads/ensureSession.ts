import { put, select, type SagaGenerator, take } from 'typed-redux-saga';
import { startSessionLoading } from '../actions/uploads';
import { START_SESSION_ERROR, START_SESSION_SUCCESS } from '../actionTypes';
import { getUpload } from '../selectors';
import { startSession } from './startSession';

/**
 * Returns the form's session, and opens one if there is none. Undefined if that fails. An alert shows it,
 * unless `isSilent` is true.
 */
export function* ensureSession(form: string, isSilent = false): SagaGenerator<string | undefined> {
  const upload = yield* select(getUpload, form);
  if (upload && !upload.session && !upload.isOpening) {
    const start = startSessionLoading(form);
    // The worker reports an error only if the action was dispatched.
    if (isSilent) yield* startSession(start);
    else yield* put(start);
  }
  while ((yield* select(getUpload, form))?.isOpening)
    yield* take([START_SESSION_SUCCESS, START_SESSION_ERROR]);
  return (yield* select(getUpload, form))?.session;
}
