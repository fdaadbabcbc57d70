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
    const { CCU: ccu, DatiKmnv } = yield* fetchOrThrow<ContractKeys>(apiParams);
    const knmnv = readEach(DatiKmnv ?? [], (record) => new KnmnvModel(record));
    const user = yield* select(getUserInformation);
    if (!user || !(ccu || DatiKmnv)) throw new Error('The customer or their keys are missing');

    yield* put(getKnmvUserSuccess({ ccu, knmnv }));
    // Customers without a code have no vouchers.
    if (ccu) yield* put(getBehavioursLoadingAction(user.clientCode));
  } catch {
    yield* put(getKnmnvUserErrorAction());
  }
}
