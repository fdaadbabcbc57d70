import { put } from 'typed-redux-saga';
import { fetchOrThrow } from '@/core/backend/fetchOrThrow';
import {
  getAgencyByCodeSuccessAction,
  getAgencyDetailByCodeLoadigAction,
  getAgencyForInsuranceError,
  type getAgencyByCodeLoadigAction,
} from '../actions/agency';
import { AgencyModel, type AgencyRecord } from '../models/agency';

/** The opening hours come from another service, so the agency is shown before they have loaded. */
export function* getAgencyByCode({ apiParams }: ReturnType<typeof getAgencyByCodeLoadigAction>) {
  try {
    const record = yield* fetchOrThrow<AgencyRecord>(apiParams, { auth: false });
    yield* put(getAgencyByCodeSuccessAction(new AgencyModel(record)));
    yield* put(getAgencyDetailByCodeLoadigAction(apiParams.params.CodiceAgenzia));
  } catch {
    yield* put(getAgencyForInsuranceError());
  }
}
