import { put, select, type SagaGenerator } from 'typed-redux-saga';
import type { AgencyModel } from '@/access/models/agency';
import {
  getInsuranceDetailAgencyErrorAction,
  getInsuranceDetailAgencySuccessAction,
  type getInsuranceDetailAgencyLoadingAction,
} from '../actions/detailParts';
import { fetchAgency } from '../agencies/fetchAgency';
import { cacheAgency } from '../cache/actions';
import { getCachedAgencies } from '../cache/selectors';
import { getOpenPolicy } from '../selectors/slice';
import { putIfStillOpen } from './putIfStillOpen';

function* getOrFetchAgency(code = ''): SagaGenerator<AgencyModel> {
  const cached = (yield* select(getCachedAgencies))[code];
  if (cached) return cached;
  const agency = yield* fetchAgency(code);
  yield* put(cacheAgency(agency));
  return agency;
}

export function* getInsuranceAgency({
  payload: code,
}: ReturnType<typeof getInsuranceDetailAgencyLoadingAction>) {
  const { key } = yield* select(getOpenPolicy);
  try {
    yield* putIfStillOpen(key, getInsuranceDetailAgencySuccessAction(yield* getOrFetchAgency(code)));
  } catch {
    yield* putIfStillOpen(key, getInsuranceDetailAgencyErrorAction());
  }
}
