import { put } from 'typed-redux-saga';
import { fetchOrThrow } from '@/core/backend/fetchOrThrow';
import {
  postFinalizeBandyerError,
  type postFinalizeBandyerLoading,
  postFinalizeBandyerSuccess,
} from './actions';

export function* postFinalizeBandyer({ apiParams }: ReturnType<typeof postFinalizeBandyerLoading>) {
  try {
    const { Success } = yield* fetchOrThrow<{ Success: boolean }>(apiParams, { auth: false });
    yield* put(Success ? postFinalizeBandyerSuccess() : postFinalizeBandyerError());
  } catch {
    yield* put(postFinalizeBandyerError());
  }
}
