import { clock } from '@/core/clock';
import { toCents } from '../../refunds/calculateDiscount';
import type { RefundModel } from '../../refunds/refund';
import type { Attempt } from './state';

/** In ms after sending. Until then, the backend may process a request although its connection broke. */
const MAX_PROCESSING_TIME = 30_000;

/** In ms after sending. The same for a request that a logout or a restart interrupted. */
const MAX_INTERRUPTED_TIME = 2 * 60 * 1000;

/** True while the backend may still accept the first step, although the app has got no response. */
export const isStillProcessed = ({ unsettled }: Attempt) => {
  if (!unsettled) return false;
  const maxTime = unsettled.isSending ? MAX_INTERRUPTED_TIME : MAX_PROCESSING_TIME;
  // The absolute time, because the phone's clock may have been set back since.
  return Math.abs(clock.now() - unsettled.sentAt) < maxTime;
};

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
  const { unsettled, accepted, refund } = attempt;
  if (!unsettled) return attempt;
  if (refund && isSpent(refund, unsettled.vouchers, latest))
    return { ...attempt, unsettled: undefined, accepted: [...accepted, unsettled.step] };
  return isStillProcessed(attempt) ? attempt : { ...attempt, unsettled: undefined };
};
