import { put } from 'typed-redux-saga';
import { fetchOrThrow } from '@/core/backend/fetchOrThrow';
import {
  getAgencyByCodeSuccessAction,
  getAgencyDetailByCodeLoadigAction,
  getAgencyForInsuranceError,
  type getAgencyByCodeLoadigAction,
} from '../actions/agency';
import { AgencyModel, type AgencyRecord } from '../models/agency';

/** The agency doesn't wait for its opening hours, which another service knows. */
export function* getAgencyByCode({ apiParams }: ReturnType<typeof getAgencyByCodeLoadigAction>) {
  try {
    const record = yield* fetchOrThrow<AgencyRecord>(apiParams, { auth: false });
    yield* put(getAgencyByCodeSuccessAction(new AgencyModel(record)));
    yield* put(getAgencyDetailByCodeLoadigAction(apiParams.params.CodiceAgenzia));
  } catch {
    yield* put(getAgencyForInsuranceError());
  }
}
