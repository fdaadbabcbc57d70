import { put, take } from 'typed-redux-saga';
import { fetchOrThrow } from '@/core/backend/fetchOrThrow';
import { untilLate } from '@/core/workers/untilLate';
import {
  getAgencyByCodeSuccessAction,
  getAgencyDetailByCodeLoadigAction,
  getAgencyForInsuranceError,
  type getAgencyByCodeLoadigAction,
  type getAgencyDetailByCodeErrorAction,
  type getAgencyDetailByCodeSuccessAction,
} from '../actions/agency';
import { GET_AGENCY_DETAIL_BY_CODE_ERROR, GET_AGENCY_DETAIL_BY_CODE_SUCCESS } from '../actionTypes';
import { AgencyModel, type AgencyRecord } from '../models/agency';

type Detail = ReturnType<typeof getAgencyDetailByCodeSuccessAction | typeof getAgencyDetailByCodeErrorAction>;

function* loadOpeningHours(agencyCode?: string) {
  yield* put(getAgencyDetailByCodeLoadigAction(agencyCode));
  const detail = yield* untilLate(
    take<Detail>([GET_AGENCY_DETAIL_BY_CODE_SUCCESS, GET_AGENCY_DETAIL_BY_CODE_ERROR]),
  );
  return detail?.type === GET_AGENCY_DETAIL_BY_CODE_SUCCESS ? detail.payload : undefined;
}

export function* getAgencyByCode({ apiParams }: ReturnType<typeof getAgencyByCodeLoadigAction>) {
  try {
    const record = yield* fetchOrThrow<AgencyRecord>(apiParams, { auth: false });
    const openingHours = yield* loadOpeningHours(apiParams.params.CodiceAgenzia);
    yield* put(getAgencyByCodeSuccessAction(new AgencyModel(record, openingHours)));
  } catch {
    yield* put(getAgencyForInsuranceError());
  }
}
