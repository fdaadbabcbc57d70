import { onEvery } from '@/core/workers/takeActions';
import {
  CLOSE_SESSION_LOADING,
  REMOVE_FILE_LOADING,
  START_SESSION_LOADING,
  UPLOAD_FILE_LOADING,
} from '../actionTypes';
import { closeSession } from './closeSession';
import { removeFile } from './removeFile';
import { startSession } from './startSession';
import { uploadFile } from './uploadFile';

export function* actionWatcher() {
  yield onEvery(START_SESSION_LOADING, startSession);
  yield onEvery(CLOSE_SESSION_LOADING, closeSession);
  yield onEvery(UPLOAD_FILE_LOADING, uploadFile);
  yield onEvery(REMOVE_FILE_LOADING, removeFile);
}
