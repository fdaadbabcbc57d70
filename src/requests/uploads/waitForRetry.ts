import { put, select, take, type SagaGenerator } from 'typed-redux-saga';
import type { RootState } from '@/core/state';
import { retryFile } from '../actions/uploads';
import {
  REMOVE_FILE_LOADING,
  RETRY_UPLOADS,
  UPLOAD_FILE_ERROR,
  UPLOAD_FILE_LOADING,
  UPLOAD_FILE_SUCCESS,
} from '../actionTypes';
import { getUpload } from '../selectors';
import { hasFailed, WAITING } from './files';

const isRetriable = (state: RootState, form: string, name: string) =>
  getUpload(state, form)?.files.some((file) => file.name === name && hasFailed(file) && !file.isRemoving);

const isNext = (state: RootState, form: string, name: string) =>
  getUpload(state, form)?.files.find(({ id }) => id === WAITING)?.name === name;

/** Waits until the phone is connected again. False if the customer first removes or replaces the file. */
export function* waitForRetry(form: string, name: string): SagaGenerator<boolean> {
  do {
    if (!(yield* select(isRetriable, form, name))) return false;
  } while ((yield* take([RETRY_UPLOADS, UPLOAD_FILE_LOADING, REMOVE_FILE_LOADING])).type !== RETRY_UPLOADS);
  yield* put(retryFile(form, name));
  // One file at a time: several in memory are too much for an old phone.
  while (!(yield* select(isNext, form, name))) yield* take([UPLOAD_FILE_SUCCESS, UPLOAD_FILE_ERROR]);
  return true;
}
