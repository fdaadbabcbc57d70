import { put, select, type SagaGenerator } from 'typed-redux-saga';
import { getRefundsUserLoadingAction } from '@/access/actions/campaigns';
import { getUserInformation } from '@/access/selectors';
import { fetchOrThrow } from '@/core/backend/fetchOrThrow';
import type { RootState } from '@/core/state';
import { toCents } from '../refunds/calculateDiscount';
import { RefundModel, type RefundRecord } from '../refunds/refund';
import type { Attempt } from './attempts';

const countLeft = (vouchers: RefundModel[]) =>
  vouchers.reduce((cents, { remainingAmount }) => cents + toCents(remainingAmount), 0);

/** Amount left on the vouchers in the store, in cents. */
export const getVoucherCents = (state: RootState) => {
  const { commonRefunds = [], specialRefunds = [] } = getUserInformation(state)?.refunds ?? {};
  return countLeft([...commonRefunds, ...specialRefunds]);
};

/**
 * True if the backend has subtracted the attempt's voucher. The vouchers in the store can't tell: they may
 * have been reloaded since.
 */
export function* isVoucherSpent({ refund = '', centsBefore = 0 }: Attempt): SagaGenerator<boolean> {
  const user = yield* select(getUserInformation);
  if (!user) return false;
  const { apiParams } = getRefundsUserLoadingAction(user);
  const { Success, Ristorni } = yield* fetchOrThrow<{ Success?: boolean; Ristorni: RefundRecord[] }>(
    apiParams,
  );
  if (!Success) throw new Error('The backend refused to list the vouchers');
  const vouchers = Ristorni.map((record) => new RefundModel(record));
  return countLeft(vouchers) <= centsBefore - toCents(refund);
}

/** Reloads the vouchers after a payment, so that the next one can't offer an amount that is already spent. */
export function* reloadVouchers(refund?: string): SagaGenerator<void> {
  const user = yield* select(getUserInformation);
  if (refund && user) yield* put(getRefundsUserLoadingAction(user));
}
