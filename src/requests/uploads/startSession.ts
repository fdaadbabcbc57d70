import { put, select } from 'typed-redux-saga';
import { fetchOrThrow } from '@/core/backend/fetchOrThrow';
import { closeSessionLoading, startSessionError, startSessionSuccess } from '../actions/uploads';
import type { startSessionLoading } from '../actions/uploads';
import { getUpload } from '../selectors';
import { closeSession } from './closeSession';

export function* startSession({ payload: { form }, apiParams }: ReturnType<typeof startSessionLoading>) {
  try {
    const { SessionId } = yield* fetchOrThrow<{ SessionId?: string }>(apiParams);
    if (!SessionId) throw new Error('The backend opened no session');

    const upload = yield* select(getUpload, form);
    if (upload && !upload.session) yield* put(startSessionSuccess(form, SessionId));
    // The form was closed, or opened another session meanwhile.
    else yield* closeSession(closeSessionLoading(form, SessionId));
  } catch {
    const upload = yield* select(getUpload, form);
    if (upload?.isOpening) yield* put(startSessionError(form));
  }
}
