import { put, select } from 'typed-redux-saga';
import { fetchOrThrow } from '@/core/backend/fetchOrThrow';
import { readEach } from '@/core/backend/readEach';
import { getBehavioursLoadingAction } from '../actions/campaigns';
import {
  getKnmnvUserErrorAction,
  getKnmvUserSuccess,
  type getKnmnvUserLoadingAction,
} from '../actions/customer';
import { KnmnvModel, type KnmnvRecord } from '../models/knmnv';
import { getUserInformation } from '../selectors';

interface ContractKeys {
  CCU?: string;
  DatiKmnv?: KnmnvRecord[];
}

export function* getKnmnvUser({ apiParams }: ReturnType<typeof getKnmnvUserLoadingAction>) {
  try {
    const { CCU, DatiKmnv } = yield* fetchOrThrow<ContractKeys>(apiParams);
    const knmnv = readEach(DatiKmnv ?? [], (record) => new KnmnvModel(record));
    const user = yield* select(getUserInformation);
    if (!user || !CCU) throw new Error('The customer or his code is missing');

    yield* put(getKnmvUserSuccess({ ccu: CCU, knmnv }));
    yield* put(getBehavioursLoadingAction(user.clientCode));
  } catch {
    yield* put(getKnmnvUserErrorAction());
  }
}
