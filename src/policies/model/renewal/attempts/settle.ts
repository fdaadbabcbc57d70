import { clock } from '@/core/clock';
import { toCents } from '../../refunds/calculateDiscount';
import type { RefundModel } from '../../refunds/refund';
import type { Attempt } from './state';

/** In ms after an error. Until then, the backend may still process the request. */
const MAX_PROCESSING_TIME = 30_000;

/** In ms after sending, for a request that a logout or a restart interrupted. */
const MAX_INTERRUPTED_TIME = 2 * 60 * 1000;

/** True if the backend might still accept the first step at that time, although the app has got no response. */
export const isStillProcessed = ({ unsettled }: Attempt, time = clock.now()) => {
  if (!unsettled) return false;
  const { sentAt, failedAt } = unsettled;
  const maxTime = failedAt === undefined ? MAX_INTERRUPTED_TIME : MAX_PROCESSING_TIME;
  // A much earlier time than `sentAt` means that the phone's clock was set back.
  return time > sentAt - maxTime && time < (failedAt ?? sentAt) + maxTime;
};

export const countLeft = (vouchers: RefundModel[]) =>
  vouchers.reduce((cents, { remainingAmount }) => cents + toCents(remainingAmount), 0);

/** Compares only the vouchers from before the payment: the customer may have got new ones since. */
const isSpent = (refund: string, before: RefundModel[], latest: RefundModel[]) => {
  const known = latest.filter(({ createdAt, offerTitle }) =>
    before.some((voucher) => voucher.createdAt === createdAt && voucher.offerTitle === offerTitle),
  );
  return countLeft(before) - countLeft(known) >= toCents(refund);
};

/** Finds out from the latest vouchers whether the backend has accepted a step without a response. */
export const settle = (attempt: Attempt, latest: RefundModel[], requestedAt: number): Attempt => {
  const { unsettled, accepted, refund } = attempt;
  if (!unsettled || !refund) return attempt;
  if (isSpent(refund, unsettled.vouchers, latest))
    return { ...attempt, unsettled: undefined, accepted: [...accepted, unsettled.step] };
  // The response may be late, and older than the payment.
  return isStillProcessed(attempt, requestedAt) ? attempt : { ...attempt, unsettled: undefined };
};
