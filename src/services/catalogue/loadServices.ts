import { put } from 'typed-redux-saga';
import { fetchOrThrow } from '@/core/backend/fetchOrThrow';
import { getServicesError, getServicesSuccess, type getServicesLoading } from './actions';
import { ServicesModel, type ServiceRecord } from './models/services';

interface Response {
  InfoServiziApp?: ServiceRecord[];
}

export function* loadServices({ apiParams }: ReturnType<typeof getServicesLoading>) {
  try {
    const { InfoServiziApp } = yield* fetchOrThrow<Response>(apiParams);
    yield* put(getServicesSuccess(new ServicesModel(InfoServiziApp)));
  } catch {
    yield* put(getServicesError(new ServicesModel()));
  }
}
