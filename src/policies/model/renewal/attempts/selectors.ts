import { getVouchers } from '@/access/selectors';
import type { RootState } from '@/core/state';
import type { PressedButton } from '../../additionalInfo/additionalInfo';
import { toCents } from '../../refunds/calculateDiscount';
import { countLeft } from './settle';
import { type Attempt, type AttemptKind, getAttemptId } from './state';

export const getAttempt = (
  { insurances }: RootState,
  kind: AttemptKind,
  button: PressedButton,
): Attempt | undefined => insurances.attempts.byId[getAttemptId(kind, button)];

/** The voucher that an attempt has spent. A retry must use the same one, so the screen locks the choice. */
export const getSpentRefund = (state: RootState, kind: AttemptKind, button: PressedButton) => {
  const attempt = getAttempt(state, kind, button);
  return attempt?.accepted.length ? attempt.refund : undefined;
};

/** False if the customer had no vouchers, or if the last payment may have spent all of them. */
export const areVouchersLeft = (state: RootState) => {
  const { byId, areVouchersOutdated } = state.insurances.attempts;
  for (const { unsettled, refund } of Object.values(byId)) {
    if (unsettled && refund) return countLeft(unsettled.vouchers) > toCents(refund);
  }
  return !areVouchersOutdated && countLeft(getVouchers(state)) > 0;
};
