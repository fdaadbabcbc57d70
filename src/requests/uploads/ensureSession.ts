import { put, select, type SagaGenerator, take } from 'typed-redux-saga';
import { startSessionLoading } from '../actions/uploads';
import { START_SESSION_ERROR, START_SESSION_SUCCESS } from '../actionTypes';
import { getUpload } from '../selectors';

/** Returns the form's session, and opens one if there is none. Undefined if that fails. */
export function* ensureSession(form: string): SagaGenerator<string | undefined> {
  const upload = yield* select(getUpload, form);
  if (upload && !upload.session && !upload.isOpening) yield* put(startSessionLoading(form));
  while ((yield* select(getUpload, form))?.isOpening)
    yield* take([START_SESSION_SUCCESS, START_SESSION_ERROR]);
  return (yield* select(getUpload, form))?.session;
}
