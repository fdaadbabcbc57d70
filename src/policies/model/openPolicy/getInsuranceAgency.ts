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
import { tellOpenPolicy } from './tellOpenPolicy';

function* obtainAgency(code = ''): SagaGenerator<AgencyModel> {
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
    yield* tellOpenPolicy(key, getInsuranceDetailAgencySuccessAction(yield* obtainAgency(code)));
  } catch {
    yield* tellOpenPolicy(key, getInsuranceDetailAgencyErrorAction());
  }
}
