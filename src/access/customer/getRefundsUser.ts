import { call, put, select } from 'typed-redux-saga';
import { fetchAnswer } from '@/core/backend/fetchAnswer';
import { RefundModel, type RefundRecord } from '@/policies/model/refunds/refund';
import { getRefundsUserSuccess, type getRefundsUserLoadingAction } from '../actions/campaigns';
import { getUserInformation } from '../selectors';
import { readCampaignLists } from './campaignLists';

interface RefundsAnswer {
  Success?: boolean;
  Ristorni: RefundRecord[];
}

export function* getRefundsUser({ apiParams }: ReturnType<typeof getRefundsUserLoadingAction>) {
  const { Success, Ristorni } = yield* fetchAnswer<RefundsAnswer>(apiParams);
  const { ristorni_speciale } = yield* call(readCampaignLists);
  const user = yield* select(getUserInformation);
  if (!user || !Success) return;

  const refunds = Ristorni.map((record) => new RefundModel(record));
  // An empty list means nothing to whoever never had a voucher, and that the last one is spent to others.
  const hasVouchers = refunds.length > 0 || user.totalRefund.total !== undefined;
  yield* put(getRefundsUserSuccess(hasVouchers ? user.addRefunds(refunds, ristorni_speciale) : user));
}
