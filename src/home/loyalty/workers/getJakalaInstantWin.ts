import { put } from 'typed-redux-saga';
import { fetchOrThrow } from '@/core/backend/fetchOrThrow';
import { readEach } from '@/core/backend/readEach';
import {
  type getJakalaInstantWinLoadingAction,
  getJakalaInstantWinSuccessAction,
  resetJakalaLoadingAction,
} from '../actions';
import { type InstantWinRecord, LoyaltyInstantWinModel } from '../models/loyaltyInstantWin';

export function* getJakalaInstantWin({ apiParams }: ReturnType<typeof getJakalaInstantWinLoadingAction>) {
  try {
    const contests = yield* fetchOrThrow<InstantWinRecord[]>(apiParams);
    yield* put(
      getJakalaInstantWinSuccessAction(readEach(contests, (record) => new LoyaltyInstantWinModel(record))),
    );
  } catch {
    yield* put(resetJakalaLoadingAction('instantWin'));
  }
}
