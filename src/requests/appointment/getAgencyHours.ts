import { put, select } from 'typed-redux-saga';
import { fetchOrThrow } from '@/core/backend/fetchOrThrow';
import {
  getAgencyHoursError,
  type getAgencyHoursLoading,
  getAgencyHoursSuccess,
} from '../actions/appointment';
import { getAvailableHours } from '../selectors';

export function* getAgencyHours({ apiParams }: ReturnType<typeof getAgencyHoursLoading>) {
  try {
    const { Elenco } = yield* fetchOrThrow<{ Elenco?: string[] | null }>(apiParams, { auth: false });
    yield* put(getAgencyHoursSuccess(Elenco ?? []));
  } catch {
    // No error if the form was closed meanwhile.
    if ((yield* select(getAvailableHours))?.load) yield* put(getAgencyHoursError());
  }
}
