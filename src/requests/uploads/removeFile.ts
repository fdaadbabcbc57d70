import { put, select, type SagaGenerator, take } from 'typed-redux-saga';
import { ApiPaths } from '@/core/backend/apiPaths';
import { fetchGen } from '@/core/backend/fetchGen';
import type { RootState } from '@/core/state';
import { removeFileError, type removeFileLoading, removeFileSuccess } from '../actions/uploads';
import { UPLOAD_FILE_ERROR, UPLOAD_FILE_SUCCESS } from '../actionTypes';
import { getUpload } from '../selectors';
import { hasFailed, WAITING } from './files';
import { cancelOnSessionClose } from './cancelOnSessionClose';

const isUploading = (state: RootState, form: string, name: string) =>
  getUpload(state, form)?.files.some((file) => file.name === name && file.id === WAITING);

function* remove(form: string, name: string): SagaGenerator<void> {
  // A cancelled upload may still reach the session after the removal, so wait until the upload has ended.
  while (yield* select(isUploading, form, name)) yield* take([UPLOAD_FILE_SUCCESS, UPLOAD_FILE_ERROR]);

  const { session: SessionId, files = [] } = (yield* select(getUpload, form)) ?? {};
  const params = { SessionId, FileName: name };
  const hasArrived = files.some((file) => file.name === name && !hasFailed(file));
  try {
    if (SessionId) {
      const { Success } = Object(yield* fetchGen({ apiPath: ApiPaths.removeFile, method: 'post', params }));
      // A file that stays in the session would be sent with the form.
      if (hasArrived && Success === false) throw new Error('The backend keeps the file');
    }
    yield* put(removeFileSuccess(form, name));
  } catch {
    yield* put(removeFileError(form, name));
  }
}

export function* removeFile({ payload: { form, name } }: ReturnType<typeof removeFileLoading>) {
  yield* cancelOnSessionClose(form, remove(form, name));
}
