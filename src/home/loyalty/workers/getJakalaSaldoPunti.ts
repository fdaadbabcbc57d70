import { put } from 'typed-redux-saga';
import { fetchOrThrow } from '@/core/backend/fetchOrThrow';
import {
  getJakalaSaldoPuntiErrorAction,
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
    yield* put(
      Code === 'KO' || !Props
        ? resetJakalaLoadingAction('catalogPoints')
        : getJakalaSaldoPuntiSuccessAction(new LoyaltyCatalogPointsModel(Props)),
    );
  } catch {
    yield* put(getJakalaSaldoPuntiErrorAction());
  }
}
