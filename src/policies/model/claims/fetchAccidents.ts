import type { SagaGenerator } from 'typed-redux-saga';
import type { ClientType } from '@/access/models/clientType';
import { AccidentModel, type AccidentRecord } from '@/policies/model/claims/accident';
import type { AccidentDetailRecord } from '@/policies/model/claims/accidentDetail';
import { APERTO } from '@/policies/model/claims/statuses';
import type { ApiParams } from '@/core/backend/apiParams';
import { fetchOrThrow } from '@/core/backend/fetchOrThrow';
import { readEach } from '@/core/backend/readEach';
import { getAccidentDetailLoadingAction } from '../actions/claims';

function* fetchDetail({ ChiavePolizza, ChiaveSinistro }: AccidentRecord) {
  const { apiParams } = getAccidentDetailLoadingAction(ChiavePolizza, ChiaveSinistro);
  try {
    return (yield* fetchOrThrow<AccidentDetailRecord | null>(apiParams)) ?? undefined;
  } catch {
    return undefined;
  }
}

/**
 * Loads a list of claims, with the details of the open ones, because only these have the exact status. An
 * open claim whose detail fails is left out.
 */
export function* fetchAccidents(
  apiParams: ApiParams,
  clientType?: ClientType,
): SagaGenerator<{ accidents: AccidentModel[]; isComplete: boolean }> {
  const records = yield* fetchOrThrow<AccidentRecord[]>(apiParams);
  if (!Array.isArray(records)) throw new Error('The backend gave no list of claims');

  const entries: [AccidentRecord, AccidentDetailRecord?][] = [];
  for (const record of records) {
    const isOpen = record.EsitoSinistro === APERTO;
    const detail = isOpen ? yield* fetchDetail(record) : undefined;
    if (detail || !isOpen) entries.push([record, detail]);
  }
  const accidents = readEach(entries, ([record, detail]) => new AccidentModel(record, detail, clientType));
  return { accidents, isComplete: accidents.length === records.length };
}
