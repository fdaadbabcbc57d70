import { put, type SagaGenerator, select } from 'typed-redux-saga';
import type { ApiParams } from '@/core/backend/apiParams';
import { fetchAnswer } from '@/core/backend/fetchAnswer';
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

function* readKeys(apiParams: ApiParams): SagaGenerator<ContractKeys> {
  try {
    return yield* fetchAnswer<ContractKeys>(apiParams);
  } catch {
    return {};
  }
}

export function* getKnmnvUser({ apiParams }: ReturnType<typeof getKnmnvUserLoadingAction>) {
  const { CCU, DatiKmnv } = yield* readKeys(apiParams);
  const user = yield* select(getUserInformation);
  if (!user || !CCU || !DatiKmnv) {
    yield* put(getKnmnvUserErrorAction());
    return;
  }

  yield* put(getKnmvUserSuccess({ ccu: CCU, knmnv: DatiKmnv.map((record) => new KnmnvModel(record)) }));
  yield* put(getBehavioursLoadingAction(user.clientCode));
}
