import { put, select, take, type SagaGenerator } from 'typed-redux-saga';
import type { RootState } from '@/core/state';
import { retryFile } from '../actions/uploads';
import {
  REMOVE_FILE_LOADING,
  RETRY_UPLOADS,
  SET_SUBMITTING,
  UPLOAD_FILE_ERROR,
  UPLOAD_FILE_LOADING,
  UPLOAD_FILE_SUCCESS,
} from '../actionTypes';
import { getUpload } from '../selectors';
import { hasFailed, WAITING } from './files';

const isNext = (state: RootState, form: string, name: string) =>
  getUpload(state, form)?.files.find(({ id }) => id === WAITING)?.name === name;

/**
 * Waits until a failed file can be sent again. False if the customer removes or replaces it before. `earlier` is the
 * number of retries when its upload began: the phone may be connected again before the last attempt fails.
 */
export function* waitForRetry(form: string, name: string, earlier?: number): SagaGenerator<boolean> {
  for (;;) {
    const upload = yield* select(getUpload, form);
    const file = upload?.files.find((listed) => listed.name === name);
    if (!file || !hasFailed(file) || file.isRemoving) return false;
    if (upload?.retries !== earlier && !upload?.isSubmitting) break;
    yield* take([RETRY_UPLOADS, SET_SUBMITTING, UPLOAD_FILE_LOADING, REMOVE_FILE_LOADING]);
  }
  yield* put(retryFile(form, name));
  // One file at a time: several in memory are too much for an old phone.
  while (!(yield* select(isNext, form, name))) yield* take([UPLOAD_FILE_SUCCESS, UPLOAD_FILE_ERROR]);
  return true;
}
