import { call, put, type SagaGenerator } from 'typed-redux-saga';
import { ApiPaths } from '@/core/backend/apiPaths';
import { fetchOrThrow } from '@/core/backend/fetchOrThrow';
import { deleteFile, readBase64 } from '@/platform/files';
import type { PickedDocument } from '@/ui/media/files';
import { uploadFileError, type uploadFileLoading, uploadFileSuccess } from '../actions/uploads';
import { ensureSession } from './ensureSession';
import { cancelOnSessionClose } from './cancelOnSessionClose';

/** Waits for the session before it reads the file: several files in memory are too much for an old phone. */
function* send(form: string, { name, type, uri }: PickedDocument): SagaGenerator<string> {
  const SessionId = yield* ensureSession(form);
  if (!SessionId) throw new Error('There is no session');
  const params = { SessionId, MimeType: type, FileBody: yield* call(readBase64, uri), FileName: name };
  const { Id } = yield* fetchOrThrow<{ Id?: string }>({
    apiPath: ApiPaths.uploadFile,
    method: 'post',
    params,
  });
  if (!Id) throw new Error('The backend kept no file');
  return Id;
}

function* upload(form: string, document: PickedDocument): SagaGenerator<void> {
  try {
    yield* put(uploadFileSuccess(form, document.name, yield* send(form, document)));
  } catch {
    yield* put(uploadFileError(form, document.name));
  } finally {
    // Also runs if the form closes or the customer logs out.
    yield* call(deleteFile, document.uri);
  }
}

export function* uploadFile({ payload: { form, document } }: ReturnType<typeof uploadFileLoading>) {
  yield* cancelOnSessionClose(form, upload(form, document));
}
