import { put } from 'typed-redux-saga';
import { fetchOrThrow } from '@/core/backend/fetchOrThrow';
import {
  postRegisterBandyerError,
  type postRegisterBandyerLoading,
  postRegisterBandyerSuccess,
} from './actions';

interface Answer {
  Success: boolean;
  codBandyer: string;
  videoIdentityOperator: string;
}

export function* postRegisterBandyer({ apiParams }: ReturnType<typeof postRegisterBandyerLoading>) {
  try {
    const answer = yield* fetchOrThrow<Answer>(apiParams, { auth: false });
    const { Success, codBandyer, videoIdentityOperator } = answer;
    yield* put(
      Success ? postRegisterBandyerSuccess(codBandyer, videoIdentityOperator) : postRegisterBandyerError(),
    );
  } catch {
    yield* put(postRegisterBandyerError());
  }
}
