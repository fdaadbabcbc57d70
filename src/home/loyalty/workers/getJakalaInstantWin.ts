import { put } from 'typed-redux-saga';
import { fetchOrThrow } from '@/core/backend/fetchOrThrow';
import { readEach } from '@/core/backend/readEach';
import {
  getJakalaInstantWinErrorAction,
  type getJakalaInstantWinLoadingAction,
  getJakalaInstantWinSuccessAction,
} from '../actions';
import { type InstantWinRecord, LoyaltyInstantWinModel } from '../models/loyaltyInstantWin';

export function* getJakalaInstantWin({ apiParams }: ReturnType<typeof getJakalaInstantWinLoadingAction>) {
  try {
    const contests = yield* fetchOrThrow<InstantWinRecord[]>(apiParams);
    yield* put(
      getJakalaInstantWinSuccessAction(readEach(contests, (record) => new LoyaltyInstantWinModel(record))),
    );
  } catch {
    yield* put(getJakalaInstantWinErrorAction());
  }
}
