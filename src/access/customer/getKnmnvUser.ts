import { put, select } from 'typed-redux-saga';
import { fetchAnswer } from '@/core/backend/fetchAnswer';
import { getBehavioursLoadingAction } from '../actions/campaigns';
import { getKnmvUserSuccess, type getKnmnvUserLoadingAction } from '../actions/customer';
import { KnmnvModel, type KnmnvRecord } from '../models/knmnv';
import { getUserInformation } from '../selectors';

interface ContractKeys {
  CCU?: string;
  DatiKmnv?: KnmnvRecord[];
}

export function* getKnmnvUser({ apiParams }: ReturnType<typeof getKnmnvUserLoadingAction>) {
  const { CCU, DatiKmnv } = yield* fetchAnswer<ContractKeys>(apiParams);
  const user = yield* select(getUserInformation);
  if (!user || !CCU || !DatiKmnv) return;

  yield* put(getKnmvUserSuccess({ ccu: CCU, knmnv: DatiKmnv.map((record) => new KnmnvModel(record)) }));
  yield* put(getBehavioursLoadingAction(user.clientCode));
}
