import { put } from 'typed-redux-saga';
import { fetchAnswer } from '@/core/backend/fetchAnswer';
import {
  postUpdateLastAccessErrorAction,
  postUpdateLastAccessSuccessAction,
  type postUpdateLastAccessLoadingAction,
} from '../actions/customer';

export function* postUpdateLastAccess({ apiParams }: ReturnType<typeof postUpdateLastAccessLoadingAction>) {
  try {
    yield* fetchAnswer(apiParams);
    yield* put(postUpdateLastAccessSuccessAction());
  } catch {
    yield* put(postUpdateLastAccessErrorAction());
  }
}
