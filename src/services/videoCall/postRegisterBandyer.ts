import { put } from 'typed-redux-saga';
import { fetchAnswer } from '@/core/backend/fetchAnswer';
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
    const answer = yield* fetchAnswer<Answer>(apiParams, { auth: false });
    const { Success, codBandyer, videoIdentityOperator } = answer;
    yield* put(
      Success ? postRegisterBandyerSuccess(codBandyer, videoIdentityOperator) : postRegisterBandyerError(),
    );
  } catch {
    yield* put(postRegisterBandyerError());
  }
}
