import { put, select, take, type SagaGenerator } from 'typed-redux-saga';
import { getRefundsUserLoadingAction } from '@/access/actions/campaigns';
import { GET_REFUNDS_USER_ERROR, GET_REFUNDS_USER_SUCCESS } from '@/access/actionTypes';
import { ensureContractKeys } from '@/access/customer/ensureCustomer';
import { getRefund, getUserInformation } from '@/access/selectors';
import type { RootState } from '@/core/state';
import type { PressedButton } from '../additionalInfo/additionalInfo';
import { toCents } from '../refunds/calculateDiscount';
import type { RefundModel } from '../refunds/refund';
import { findUnsettled, resumeAttempt, settle, type Attempt, type Kind } from './attempts';

const getVouchers = (state: RootState) => {
  const { commonRefunds = [], specialRefunds = [] } = getUserInformation(state)?.refunds ?? {};
  return [...commonRefunds, ...specialRefunds];
};

const countLeft = (vouchers: RefundModel[]) =>
  vouchers.reduce((cents, { remainingAmount }) => cents + toCents(remainingAmount), 0);

/** Compares only the vouchers from before the payment: the customer may have got new ones since. */
const isSpent = ({ refund = '', vouchers = [] }: Attempt, latest: RefundModel[]) => {
  const known = latest.filter(({ createdAt, offerTitle }) =>
    vouchers.some((voucher) => voucher.createdAt === createdAt && voucher.offerTitle === offerTitle),
  );
  return countLeft(vouchers) - countLeft(known) >= toCents(refund);
};

/**
 * Reads the vouchers again. If the response to a payment was lost, they show whether the backend accepted it.
 * Returns false if they can't be read.
 */
export function* settleVouchers(): SagaGenerator<boolean> {
  // Read before the request: a payment that is sent meanwhile isn't in its response.
  const unsettled = findUnsettled();
  const user = yield* ensureContractKeys();
  if (!user) return false;
  yield* put(getRefundsUserLoadingAction(user));
  const { type } = yield* take([GET_REFUNDS_USER_SUCCESS, GET_REFUNDS_USER_ERROR]);
  if (type === GET_REFUNDS_USER_ERROR) return false;
  if (unsettled) settle(unsettled, isSpent(unsettled.attempt, yield* select(getVouchers)));
  return true;
}

/**
 * Starts a payment, or continues it if the backend has accepted a part of it. Returns undefined if its voucher
 * can't be used: the amount is no longer left, or the vouchers can't be read. Without a response to an earlier
 * attempt, that voucher may be spent, so a retry without one must also wait until the vouchers can be read.
 */
export function* startPayment(
  kind: Kind,
  button: PressedButton,
  refund?: string,
): SagaGenerator<Attempt | undefined> {
  const attempt = resumeAttempt(kind, button, refund);
  if (!attempt.refund || attempt.accepted.size) return attempt;
  if (!(yield* settleVouchers())) return undefined;
  if (attempt.accepted.size) return attempt;

  attempt.refund = refund;
  attempt.vouchers = yield* select(getVouchers);
  const left = yield* select(getRefund);
  return toCents(refund ?? '0') > toCents(left ?? '0') ? undefined : attempt;
}
