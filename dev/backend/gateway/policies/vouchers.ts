import type { Person } from '../../people';
import { specialOffers } from '../../samples/policies/refunds';

/** Takes the amount from a voucher. Returns whether one had enough value left. */
export const spendVoucher = ({ refunds }: Person, amount: string) => {
  const euros = Number(amount.replace(',', '.'));
  const voucher = refunds.find(
    ({ OfferTitle, RemainingAmount }) => !specialOffers.includes(OfferTitle) && RemainingAmount >= euros,
  );
  if (voucher) voucher.RemainingAmount = Number((voucher.RemainingAmount - euros).toFixed(2));
  return Boolean(voucher);
};
