import { call, put, type SagaGenerator, select } from 'typed-redux-saga';
import type { ApiParams } from '@/core/backend/apiParams';
import { fetchAnswer } from '@/core/backend/fetchAnswer';
import { RefundModel, type RefundRecord } from '@/policies/model/refunds/refund';
import {
  getRefundsUserErrorAction,
  getRefundsUserSuccess,
  type getRefundsUserLoadingAction,
} from '../actions/campaigns';
import { getUserInformation } from '../selectors';
import { readCampaignLists } from './campaignLists';

interface RefundsAnswer {
  Success?: boolean;
  Ristorni: RefundRecord[];
}

function* readRefunds(apiParams: ApiParams): SagaGenerator<Partial<RefundsAnswer>> {
  try {
    return yield* fetchAnswer<RefundsAnswer>(apiParams);
  } catch {
    return {};
  }
}

export function* getRefundsUser({ apiParams }: ReturnType<typeof getRefundsUserLoadingAction>) {
  const { Success, Ristorni } = yield* readRefunds(apiParams);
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
