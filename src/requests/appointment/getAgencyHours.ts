import { put, select } from 'typed-redux-saga';
import { fetchOrThrow } from '@/core/backend/fetchOrThrow';
import {
  getAgencyHoursError,
  type getAgencyHoursLoading,
  getAgencyHoursSuccess,
} from '../actions/appointment';
import { getAgencyHours as getHours } from '../selectors';

/** The agency's free slots of a day. */
export function* getAgencyHours({ apiParams }: ReturnType<typeof getAgencyHoursLoading>) {
  try {
    const { Elenco } = yield* fetchOrThrow<{ Elenco?: string[] | null }>(apiParams, { auth: false });
    yield* put(getAgencyHoursSuccess(Elenco ?? []));
  } catch {
    // Nobody is told of a failure for a form that he has left.
    if ((yield* select(getHours))?.load) yield* put(getAgencyHoursError());
  }
}
