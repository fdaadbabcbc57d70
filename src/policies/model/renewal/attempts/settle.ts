import { clock } from '@/core/clock';
import { toCents } from '../../refunds/calculateDiscount';
import type { RefundModel } from '../../refunds/refund';
import type { Attempt } from './state';

/** In ms. After this time, the backend no longer processes a request whose response was never received. */
const MAX_PROCESSING_TIME = 2 * 60 * 1000;

const countLeft = (vouchers: RefundModel[]) =>
  vouchers.reduce((cents, { remainingAmount }) => cents + toCents(remainingAmount), 0);

/** Compares only the vouchers from before the payment: the customer may have got new ones since. */
const isSpent = (refund: string, before: RefundModel[], latest: RefundModel[]) => {
  const known = latest.filter(({ createdAt, offerTitle }) =>
    before.some((voucher) => voucher.createdAt === createdAt && voucher.offerTitle === offerTitle),
  );
  return countLeft(before) - countLeft(known) >= toCents(refund);
};

/** Finds out from the latest vouchers whether the backend has accepted a step without a response. */
export const settle = (attempt: Attempt, latest: RefundModel[]): Attempt => {
  const { unsettled, accepted, refund = '' } = attempt;
  if (!unsettled) return attempt;
  const { step, vouchers, isSending, sentAt } = unsettled;
  if (isSpent(refund, vouchers, latest))
    return { ...attempt, unsettled: undefined, accepted: [...accepted, step] };
  // The absolute time, because the phone's clock may have been set back since.
  const isStillProcessed = isSending && Math.abs(clock.now() - sentAt) < MAX_PROCESSING_TIME;
  return isStillProcessed ? attempt : { ...attempt, unsettled: undefined };
};
