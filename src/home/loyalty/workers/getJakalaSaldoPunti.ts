import { put } from 'typed-redux-saga';
import { fetchOrThrow } from '@/core/backend/fetchOrThrow';
import {
  type getJakalaSaldoPuntiLoadingAction,
  getJakalaSaldoPuntiSuccessAction,
  resetJakalaLoadingAction,
} from '../actions';
import { type CatalogPointsRecord, LoyaltyCatalogPointsModel } from '../models/loyaltyCatalogPoints';

interface Response {
  Code?: string;
  Props?: CatalogPointsRecord;
}

export function* getJakalaSaldoPunti({ apiParams }: ReturnType<typeof getJakalaSaldoPuntiLoadingAction>) {
  try {
    const { Code, Props } = yield* fetchOrThrow<Response>(apiParams);
    if (Code === 'KO' || !Props) throw new Error('The customer has no balance');
    yield* put(getJakalaSaldoPuntiSuccessAction(new LoyaltyCatalogPointsModel(Props)));
  } catch {
    yield* put(resetJakalaLoadingAction('catalogPoints'));
  }
}
