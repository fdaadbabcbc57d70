import { put } from 'typed-redux-saga';
import { fetchOrThrow } from '@/core/backend/fetchOrThrow';
import { getLoginUrlErrorAction, getLoginUrlSuccess, type getLoginUrlLoading } from '../actions/login';
import type { LoginEndpoint } from '../state';

export function* getLoginUrl({ apiParams }: ReturnType<typeof getLoginUrlLoading>) {
  try {
    const endpoint = yield* fetchOrThrow<LoginEndpoint>(apiParams, { auth: false });
    yield* put(endpoint.url ? getLoginUrlSuccess(endpoint) : getLoginUrlErrorAction());
  } catch {
    yield* put(getLoginUrlErrorAction());
  }
}
