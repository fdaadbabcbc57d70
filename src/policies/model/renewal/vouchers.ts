import { put, select, type SagaGenerator } from 'typed-redux-saga';
import { getRefundsUserLoadingAction } from '@/access/actions/campaigns';
import { getUserInformation } from '@/access/selectors';
import { fetchOrThrow } from '@/core/backend/fetchOrThrow';
import { toCents } from '../refunds/calculateDiscount';
import { RefundModel, type RefundRecord } from '../refunds/refund';

const countLeft = (vouchers: RefundModel[]) =>
  vouchers.reduce((cents, { remainingAmount }) => cents + toCents(remainingAmount), 0);

/** True if the backend's vouchers have less left than those in the store. */
export function* isVoucherSpent(): SagaGenerator<boolean> {
  const user = yield* select(getUserInformation);
  if (!user) return false;
  const { apiParams } = getRefundsUserLoadingAction(user);
  const { Ristorni } = yield* fetchOrThrow<{ Ristorni: RefundRecord[] }>(apiParams);
  const { commonRefunds, specialRefunds } = user.refunds;
  const vouchers = Ristorni.map((record) => new RefundModel(record));
  return countLeft(vouchers) < countLeft([...commonRefunds, ...specialRefunds]);
}

/** Reloads the vouchers after a payment, so that the next one can't offer an amount that is already spent. */
export function* reloadVouchers(refund?: string): SagaGenerator<void> {
  const user = yield* select(getUserInformation);
  if (refund && user) yield* put(getRefundsUserLoadingAction(user));
}
