import { put } from 'typed-redux-saga';
import { fetchOrThrow } from '@/core/backend/fetchOrThrow';
import {
  postUpdateLastAccessErrorAction,
  postUpdateLastAccessSuccessAction,
  type postUpdateLastAccessLoadingAction,
} from '../actions/customer';

export function* postUpdateLastAccess({ apiParams }: ReturnType<typeof postUpdateLastAccessLoadingAction>) {
  try {
    yield* fetchOrThrow(apiParams);
    yield* put(postUpdateLastAccessSuccessAction());
  } catch {
    yield* put(postUpdateLastAccessErrorAction());
  }
}
