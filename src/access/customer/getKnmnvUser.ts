import { put, select } from 'typed-redux-saga';
import { getBehavioursLoadingAction } from '../actions/campaigns';
import {
  getKnmnvUserErrorAction,
  getKnmvUserSuccess,
  type getKnmnvUserLoadingAction,
} from '../actions/customer';
import { KnmnvModel, type KnmnvRecord } from '../models/knmnv';
import { getUserInformation } from '../selectors';
import { fetchParts } from './fetchParts';

interface ContractKeys {
  CCU?: string;
  DatiKmnv?: KnmnvRecord[];
}

export function* getKnmnvUser({ apiParams }: ReturnType<typeof getKnmnvUserLoadingAction>) {
  const { CCU, DatiKmnv } = yield* fetchParts<ContractKeys>(apiParams);
  const user = yield* select(getUserInformation);
  if (!user || !CCU || !DatiKmnv) {
    yield* put(getKnmnvUserErrorAction());
    return;
  }

  yield* put(getKnmvUserSuccess({ ccu: CCU, knmnv: DatiKmnv.map((record) => new KnmnvModel(record)) }));
  yield* put(getBehavioursLoadingAction(user.clientCode));
}
