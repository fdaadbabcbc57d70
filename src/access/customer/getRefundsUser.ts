import { call, put, select } from 'typed-redux-saga';
import { fetchOrThrow } from '@/core/backend/fetchOrThrow';
import { readEach } from '@/core/backend/readEach';
import { clock } from '@/core/clock';
import { RefundModel, type RefundRecord } from '@/policies/model/refunds/refund';
import { areVouchersLeft } from '@/policies/model/renewal/attempts/selectors';
import {
  getRefundsUserErrorAction,
  getRefundsUserSuccess,
  type getRefundsUserLoadingAction,
} from '../actions/campaigns';
import { getUserInformation } from '../selectors';
import { readCampaignLists } from './campaignLists';

interface RefundsResponse {
  Success?: boolean;
  Ristorni?: RefundRecord[];
}

export function* getRefundsUser({ apiParams }: ReturnType<typeof getRefundsUserLoadingAction>) {
  const requestedAt = clock.now();
  try {
    const { Success, Ristorni } = yield* fetchOrThrow<RefundsResponse>(apiParams);
    const refunds = readEach(Ristorni ?? [], (record) => new RefundModel(record));
    const { ristorni_speciale } = yield* call(readCampaignLists);
    const user = yield* select(getUserInformation);
    if (!user || !Success) throw new Error('The customer or their vouchers are missing');
    // Missing vouchers would count as spent by a payment whose response was lost.
    if (!Ristorni && (yield* select(areVouchersLeft))) throw new Error('The list of vouchers is missing');

    // An empty list sets the totals to 0 only for customers who had vouchers before: they have spent the last
    // one.
    const hasVouchers = refunds.length > 0 || user.totalRefund.total !== undefined;
    const latest = hasVouchers ? user.addRefunds(refunds, ristorni_speciale) : user;
    yield* put(getRefundsUserSuccess(latest, requestedAt));
  } catch {
    yield* put(getRefundsUserErrorAction());
  }
}
