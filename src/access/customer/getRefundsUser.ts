import { call, put, select } from 'typed-redux-saga';
import { RefundModel, type RefundRecord } from '@/policies/model/refunds/refund';
import {
  getRefundsUserErrorAction,
  getRefundsUserSuccess,
  type getRefundsUserLoadingAction,
} from '../actions/campaigns';
import { getUserInformation } from '../selectors';
import { readCampaignLists } from './campaignLists';
import { fetchParts } from './fetchParts';

interface RefundsAnswer {
  Success?: boolean;
  Ristorni: RefundRecord[];
}

export function* getRefundsUser({ apiParams }: ReturnType<typeof getRefundsUserLoadingAction>) {
  const { Success, Ristorni } = yield* fetchParts<RefundsAnswer>(apiParams);
  const { ristorni_speciale } = yield* call(readCampaignLists);
  const user = yield* select(getUserInformation);
  if (!user || !Success || !Ristorni) {
    yield* put(getRefundsUserErrorAction());
    return;
  }

  const refunds = Ristorni.map((record) => new RefundModel(record));
  // An empty list means nothing to whoever never had a voucher, and that the last one is spent to others.
  const hasVouchers = refunds.length > 0 || user.totalRefund.total !== undefined;
  yield* put(getRefundsUserSuccess(hasVouchers ? user.addRefunds(refunds, ristorni_speciale) : user));
}
