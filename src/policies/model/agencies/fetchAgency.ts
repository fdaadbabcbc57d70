import type { SagaGenerator } from 'typed-redux-saga';
import { AgencyModel, type AgencyRecord } from '@/access/models/agency';
import { ApiPaths } from '@/core/backend/apiPaths';
import { fetchOrThrow } from '@/core/backend/fetchOrThrow';

/**
 * The agency of a policy. Whoever needs one asks for it himself, so that nobody pays to the account of the agency that
 * another one asked for.
 */
export function* fetchAgency(CodiceAgenzia?: string): SagaGenerator<AgencyModel> {
  const apiParams = { apiPath: ApiPaths.getAgencyByCRMCode, params: { CodiceAgenzia } };
  return new AgencyModel(yield* fetchOrThrow<AgencyRecord>(apiParams, { auth: false }));
}
