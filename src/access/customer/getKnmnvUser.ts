import { put, select } from 'typed-redux-saga';
import { expectRecord } from '@/core/backend/expectRecord';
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
  Success?: boolean;
  CCU?: string;
  DatiKmnv?: KnmnvRecord[];
}

export function* getKnmnvUser({ apiParams }: ReturnType<typeof getKnmnvUserLoadingAction>) {
  try {
    const { Success, CCU, DatiKmnv } = expectRecord(yield* fetchOrThrow<ContractKeys>(apiParams));
    const keys = readEach(DatiKmnv ?? [], (record) => new KnmnvModel(record));
    const user = yield* select(getUserInformation);
    if (!user || (Success === false && !CCU && keys.length === 0))
      throw new Error('The customer or their keys are missing');

    // Some customers have neither a code nor keys. For the others, a reload without them removes nothing.
    const ccu = CCU || user.ccu;
    const knmnv = keys.length > 0 ? keys : (user.knmnv ?? []);
    yield* put(getKnmvUserSuccess({ ccu, knmnv }));
    if (ccu) yield* put(getBehavioursLoadingAction(user.clientCode));
  } catch {
    yield* put(getKnmnvUserErrorAction());
  }
}
