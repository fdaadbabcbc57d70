import type { SagaGenerator } from 'typed-redux-saga';
import type { ClientType } from '@/access/models/clientType';
import { AccidentModel, type AccidentRecord } from '@/policies/model/claims/accident';
import type { AccidentDetailModel } from '@/policies/model/claims/accidentDetail';
import { APERTO } from '@/policies/model/claims/statuses';
import type { ApiParams } from '@/core/backend/apiParams';
import { fetchOrThrow } from '@/core/backend/fetchOrThrow';
import { readEach } from '@/core/backend/readEach';
import { getAccidentDetailLoadingAction } from '../actions/claims';
import { fetchAccidentDetail } from './fetchAccidentDetail';

/** Only open claims have a detail in a list. */
const isOpen = ({ EsitoSinistro }: AccidentRecord) => EsitoSinistro === APERTO;

function* fetchDetail({ ChiavePolizza, ChiaveSinistro }: AccidentRecord) {
  try {
    return yield* fetchAccidentDetail(getAccidentDetailLoadingAction(ChiavePolizza, ChiaveSinistro));
  } catch {
    return undefined;
  }
}

/**
 * Loads a list of claims, with the details of the open ones, because only these have the exact status. The
 * list is incomplete if a detail failed: that claim has only what the list says of it.
 */
export function* fetchAccidents(
  apiParams: ApiParams,
  clientType?: ClientType,
): SagaGenerator<{ accidents: AccidentModel[]; isComplete: boolean }> {
  const records = yield* fetchOrThrow<AccidentRecord[]>(apiParams);
  if (!Array.isArray(records)) throw new Error('The backend gave no list of claims');

  const entries: [AccidentRecord, AccidentDetailModel?][] = [];
  for (const record of records) {
    entries.push([record, isOpen(record) ? yield* fetchDetail(record) : undefined]);
  }
  return {
    accidents: readEach(entries, ([record, detail]) => new AccidentModel(record, detail, clientType)),
    isComplete: entries.every(([record, detail]) => detail || !isOpen(record)),
  };
}
