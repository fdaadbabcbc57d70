import { put } from 'typed-redux-saga';
import { fetchAnswer } from '@/core/backend/fetchAnswer';
import {
  postFinalizeBandyerError,
  type postFinalizeBandyerLoading,
  postFinalizeBandyerSuccess,
} from './actions';

export function* postFinalizeBandyer({ apiParams }: ReturnType<typeof postFinalizeBandyerLoading>) {
  try {
    const { Success } = yield* fetchAnswer<{ Success: boolean }>(apiParams, { auth: false });
    yield* put(Success ? postFinalizeBandyerSuccess() : postFinalizeBandyerError());
  } catch {
    yield* put(postFinalizeBandyerError());
  }
}
