import { call, put, type SagaGenerator } from 'typed-redux-saga';
import { ApiPaths } from '@/core/backend/apiPaths';
import { fetchOrThrow } from '@/core/backend/fetchOrThrow';
import { isTemporaryError } from '@/core/backend/httpClient';
import { deleteFile, readBase64 } from '@/platform/files/files';
import type { PickedDocument } from '@/ui/media/files';
import { uploadFileError, type uploadFileLoading, uploadFileSuccess } from '../actions/uploads';
import { cancelOnSessionClose } from './cancelOnSessionClose';
import { ensureSession } from './ensureSession';
import { waitForRetry } from './waitForRetry';

/**
 * Returns whether the upload needs a retry: the backend has neither accepted nor rejected the file. Waits for
 * the session before it reads the file: several files in memory are too much for an old phone.
 */
function* send(form: string, { name, type, uri }: PickedDocument, isRetry: boolean): SagaGenerator<boolean> {
  const SessionId = yield* ensureSession(form, isRetry);
  try {
    if (!SessionId) throw new Error('There is no session');
    const params = { SessionId, MimeType: type, FileBody: yield* call(readBase64, uri), FileName: name };
    const { Id } = yield* fetchOrThrow<{ Id?: string }>({
      apiPath: ApiPaths.uploadFile,
      method: 'post',
      params,
    });
    if (!Id) throw new Error('The backend kept no file');
    yield* put(uploadFileSuccess(form, name, Id));
    return false;
  } catch (error) {
    yield* put(uploadFileError(form, name));
    return isTemporaryError(error);
  }
}

/** Keeps the copy until the backend has accepted or rejected the file: it may be the only one of a photo. */
function* upload(form: string, document: PickedDocument): SagaGenerator<void> {
  const { name, uri } = document;
  try {
    let isRetry = false;
    while (yield* send(form, document, isRetry)) {
      if (!(yield* waitForRetry(form, name))) return;
      isRetry = true;
    }
  } finally {
    // Also runs if the form closes or the customer logs out.
    yield* call(deleteFile, uri);
  }
}

export function* uploadFile({ payload: { form, document } }: ReturnType<typeof uploadFileLoading>) {
  yield* cancelOnSessionClose(form, upload(form, document));
}
