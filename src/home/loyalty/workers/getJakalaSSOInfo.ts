import { put } from 'typed-redux-saga';
import { fetchOrThrow } from '@/core/backend/fetchOrThrow';
import {
  getJakalaInstantWinLoadingAction,
  getJakalaSaldoPuntiLoadingAction,
  getJakalaSSOInfoErrorAction,
  type getJakalaSSOInfoLoadingAction,
  getJakalaSSOInfoSuccessAction,
} from '../actions';
import { LoyaltySsoInfoModel, type SsoInfoRecord } from '../models/loyaltySsoInfo';

export function* getJakalaSSOInfo({ apiParams }: ReturnType<typeof getJakalaSSOInfoLoadingAction>) {
  try {
    const response = yield* fetchOrThrow<SsoInfoRecord>(apiParams);
    yield* put(getJakalaSSOInfoSuccessAction(new LoyaltySsoInfoModel(response)));
    if (response.CodErrore) return;
    yield* put(getJakalaSaldoPuntiLoadingAction());
    yield* put(getJakalaInstantWinLoadingAction(true));
  } catch {
    yield* put(getJakalaSSOInfoErrorAction());
  }
}
