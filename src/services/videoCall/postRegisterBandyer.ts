import { put } from 'typed-redux-saga';
import { fetchOrThrow } from '@/core/backend/fetchOrThrow';
import {
  postRegisterBandyerError,
  type postRegisterBandyerLoading,
  postRegisterBandyerSuccess,
} from './actions';

interface Response {
  Success: boolean;
  codBandyer: string;
  videoIdentityOperator: string;
}

export function* postRegisterBandyer({ apiParams }: ReturnType<typeof postRegisterBandyerLoading>) {
  try {
    const response = yield* fetchOrThrow<Response>(apiParams, { auth: false });
    const { Success, codBandyer, videoIdentityOperator } = response;
    yield* put(
      Success ? postRegisterBandyerSuccess(codBandyer, videoIdentityOperator) : postRegisterBandyerError(),
    );
  } catch {
    yield* put(postRegisterBandyerError());
  }
}
