import type { SagaGenerator } from 'typed-redux-saga';
import type { CallOptions } from '@/core/backend/callOptions';
import { expectRecord } from '@/core/backend/expectRecord';
import { fetchOrThrow } from '@/core/backend/fetchOrThrow';
import type { getAccidentDetailLoadingAction } from '../actions/claims';
import { AccidentDetailModel, type AccidentDetailRecord } from './accidentDetail';

/** The detail gets the keys of the request, since the response may lack them or write them differently. */
export function* fetchAccidentDetail(
  { apiParams }: ReturnType<typeof getAccidentDetailLoadingAction>,
  options?: CallOptions,
): SagaGenerator<AccidentDetailModel> {
  const { ChiavePolizza, ChiaveSinistro } = apiParams.params;
  const record = expectRecord(yield* fetchOrThrow<Partial<AccidentDetailRecord>>(apiParams, options));
  if (Object.keys(record).length === 0) throw new Error('The response has no claim');
  return new AccidentDetailModel({ ...record, ChiavePolizza, ChiaveSinistro });
}
