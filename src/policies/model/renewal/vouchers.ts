import { put, select, take, type SagaGenerator } from 'typed-redux-saga';
import { getRefundsUserLoadingAction } from '@/access/actions/campaigns';
import { GET_REFUNDS_USER_ERROR, GET_REFUNDS_USER_SUCCESS } from '@/access/actionTypes';
import { ensureContractKeys } from '@/access/customer/ensureCustomer';
import { getRefund } from '@/access/selectors';
import { MAX_WAIT } from '@/core/maxWait';
import { localeManager } from '@/core/texts/localeManager';
import { untilLate } from '@/core/workers/untilLate';
import { failure, type ShowResult } from '@/ui/modals/withLoadingModal';
import type { PressedButton } from '../additionalInfo/additionalInfo';
import { toCents } from '../refunds/calculateDiscount';
import { areVouchersOutdated } from '../selectors/slice';
import { settleVouchersLoading } from './actions';
import { resumeAttempt } from './attempts/resumeAttempt';
import { getAttempt } from './attempts/selectors';
import { isStillProcessed } from './attempts/settle';
import type { Attempt, AttemptKind } from './attempts/state';

/** In ms. Longer than other waits, since vouchers can't be used without their latest amounts. */
const MAX_VOUCHER_WAIT = 4 * MAX_WAIT;

/**
 * Reads the vouchers again. If the response to a payment was lost, they show whether the backend accepted it.
 * Returns false if they can't be read, or if that payment may still be processed.
 */
export function* settleVouchers(): SagaGenerator<boolean> {
  const user = yield* ensureContractKeys();
  if (!user?.ccu) return false;
  yield* put(getRefundsUserLoadingAction(user));
  const { type } = yield* take([GET_REFUNDS_USER_SUCCESS, GET_REFUNDS_USER_ERROR]);
  return type === GET_REFUNDS_USER_SUCCESS && !(yield* select(areVouchersOutdated));
}

/** Vouchers that are read soon show more reliably whether a payment without a response was accepted. */
export function* settleAfterLogin() {
  if (yield* select(areVouchersOutdated)) yield* put(settleVouchersLoading());
}

/**
 * Starts or continues a payment. Returns undefined while the backend may still process an earlier attempt, and if
 * the voucher can't be used: the amount is no longer left, or the vouchers can't be read. Without a response to an
 * earlier attempt, that voucher may be spent, so a retry without one must also wait until the vouchers can be read.
 */
export function* startPayment(
  kind: AttemptKind,
  button: PressedButton,
  refund?: string,
): SagaGenerator<Attempt | undefined> {
  const attempt = yield* resumeAttempt(kind, button, refund);
  if (attempt.accepted.length) return attempt;
  if (!attempt.refund) return isStillProcessed(attempt) ? undefined : attempt;
  if (!(yield* untilLate(settleVouchers(), MAX_VOUCHER_WAIT))) return undefined;

  const settled = yield* resumeAttempt(kind, button, refund);
  if (settled.accepted.length) return settled;
  const left = yield* select(getRefund);
  return toCents(refund ?? '0') > toCents(left ?? '0') ? undefined : settled;
}

/** Tells the customer why `startPayment` has returned undefined. */
export function* getStartFailure(kind: AttemptKind, button: PressedButton): SagaGenerator<ShowResult> {
  const attempt = yield* select(getAttempt, kind, button);
  if (!attempt || !isStillProcessed(attempt)) return failure();
  return failure({
    title: localeManager('requests.refund.still_being_processed'),
    description: localeManager('requests.refund.wait_and_retry'),
  });
}
