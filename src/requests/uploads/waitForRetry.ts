import { put, select, take, type SagaGenerator } from 'typed-redux-saga';
import type { RootState } from '@/core/state';
import { retryFile } from '../actions/uploads';
import {
  REMOVE_FILE_SUCCESS,
  RETRY_UPLOADS,
  UPLOAD_FILE_ERROR,
  UPLOAD_FILE_LOADING,
  UPLOAD_FILE_SUCCESS,
} from '../actionTypes';
import { getUpload } from '../selectors';
import { hasFailed, WAITING } from './files';

const findFailed = (state: RootState, form: string, name: string) =>
  getUpload(state, form)?.files.find((file) => file.name === name && hasFailed(file));

const isNext = (state: RootState, form: string, name: string) =>
  getUpload(state, form)?.files.find(({ id }) => id === WAITING)?.name === name;

/** Waits until the phone is connected again. False if the file is removed or replaced before. */
export function* waitForRetry(form: string, name: string): SagaGenerator<boolean> {
  let isRetry = false;
  let file = yield* select(findFailed, form, name);
  while (file && (!isRetry || file.isRemoving)) {
    isRetry = (yield* take([RETRY_UPLOADS, UPLOAD_FILE_LOADING, REMOVE_FILE_SUCCESS])).type === RETRY_UPLOADS;
    file = yield* select(findFailed, form, name);
  }
  if (!file) return false;
  yield* put(retryFile(form, name));
  // One file at a time: several in memory are too much for an old phone.
  while (!(yield* select(isNext, form, name))) yield* take([UPLOAD_FILE_SUCCESS, UPLOAD_FILE_ERROR]);
  return true;
}
