import { put, select, type SagaGenerator } from 'typed-redux-saga';
import { getRefundsUserLoadingAction } from '@/access/actions/campaigns';
import { getUserInformation } from '@/access/selectors';
import { fetchOrThrow } from '@/core/backend/fetchOrThrow';
import { toCents } from '../refunds/calculateDiscount';
import { RefundModel, type RefundRecord } from '../refunds/refund';

const countLeft = (vouchers: RefundModel[]) =>
  vouchers.reduce((cents, { remainingAmount }) => cents + toCents(remainingAmount), 0);

/** Whether less is left of the vouchers than the app knows of. */
export function* isVoucherSpent(): SagaGenerator<boolean> {
  const user = yield* select(getUserInformation);
  if (!user) return false;
  const { apiParams } = getRefundsUserLoadingAction(user);
  const { Ristorni } = yield* fetchOrThrow<{ Ristorni: RefundRecord[] }>(apiParams);
  const { commonRefunds, specialRefunds } = user.refunds;
  const left = Ristorni.map((record) => new RefundModel(record));
  return countLeft(left) < countLeft([...commonRefunds, ...specialRefunds]);
}

/** No payment may offer again what another has spent. */
export function* reloadVouchers(refund?: string): SagaGenerator<void> {
  const user = yield* select(getUserInformation);
  if (refund && user) yield* put(getRefundsUserLoadingAction(user));
}
