import type { SagaGenerator } from 'typed-redux-saga';
import { AgencyModel, type AgencyRecord } from '@/access/models/agency';
import { ApiPaths } from '@/core/backend/apiPaths';
import { fetchOrThrow } from '@/core/backend/fetchOrThrow';

/**
 * Returns the agency instead of storing it, so that a payment can't use the account of an agency that was
 * loaded for another policy.
 */
export function* fetchAgency(CodiceAgenzia?: string): SagaGenerator<AgencyModel> {
  const apiParams = { apiPath: ApiPaths.getAgencyByCRMCode, params: { CodiceAgenzia } };
  return new AgencyModel(yield* fetchOrThrow<AgencyRecord>(apiParams, { auth: false }));
}
