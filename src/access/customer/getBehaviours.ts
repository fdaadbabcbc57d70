import { put, select } from 'typed-redux-saga';
import { fetchOrThrow } from '@/core/backend/fetchOrThrow';
import { readEach } from '@/core/backend/readEach';
import {
  getBehavioursErrorAction,
  getBehavioursSuccessAction,
  getCampaignsUserLoadingAction,
  type getBehavioursLoadingAction,
} from '../actions/campaigns';
import { BehaviourModel, type BehaviourRecord } from '../models/campaigns';
import { getUserInformation } from '../selectors';

export function* getBehaviours({ apiParams }: ReturnType<typeof getBehavioursLoadingAction>) {
  try {
    const { payload } = yield* fetchOrThrow<{ payload: BehaviourRecord[] }>(apiParams, { auth: false });
    yield* put(getBehavioursSuccessAction(readEach(payload, (record) => new BehaviourModel(record))));

    const user = yield* select(getUserInformation);
    if (user) yield* put(getCampaignsUserLoadingAction(user.clientCode));
  } catch {
    yield* put(getBehavioursErrorAction());
  }
}
