import { useState } from 'react';
import { getRefund, getRefunds } from '@/access/selectors';
import { createPickerItemsFromLabels } from '@/core/formatters/pickerItems';
import { useAppSelector } from '@/core/state';
import { isNothingLeft } from '@/policies/model/refunds/calculateDiscount';
import { findPromisedVoucher } from '@/policies/model/renewal/attempts';
import { getAvailableDiscounts, INIT_SELECTED_DISCOUNT, takeDiscount } from './voucherRules';

interface Payment {
  kind: 'renewal' | 'instalment';
  insuranceKey: string;
  /** "245,10" */
  premium?: string;
  /** Whether there is something to send yet. */
  isCurrent: boolean;
}

/** A payment spends vouchers while its screen still tells of them: what was left at first goes on counting. */
const useFirstTotal = () => {
  const total = useAppSelector(getRefund);
  const hasVouchers = Boolean(useAppSelector(getRefunds)?.length);
  const [first, setFirst] = useState<{ total: string; hasVouchers: boolean }>();
  if (!first && total !== undefined) setFirst({ total, hasVouchers });
  return first;
};

/** How much of the vouchers goes into a payment, and what that leaves to pay. */
export const useVoucher = ({ kind, insuranceKey, premium, isCurrent }: Payment) => {
  const { total, hasVouchers = false } = useFirstTotal() ?? {};
  const [isUsed, setIsUsed] = useState(false);
  const [selectedDiscount, setSelectedDiscount] = useState(INIT_SELECTED_DISCOUNT);

  // Who failed halfway goes on with the voucher that has been sent.
  const promised = findPromisedVoucher(kind, insuranceKey)?.refund;
  if (promised && !(isUsed && selectedDiscount === promised)) {
    setIsUsed(true);
    setSelectedDiscount(promised);
  }

  const isChosen = isUsed && selectedDiscount !== INIT_SELECTED_DISCOUNT;
  const discount = premium && isUsed ? takeDiscount(premium, selectedDiscount) : premium;

  return {
    total,
    isRefundAvailable: hasVouchers || promised !== undefined,
    isUsed,
    isChosen,
    isFixed: promised !== undefined || !isCurrent,
    selectedDiscount,
    availableDiscounts: promised
      ? createPickerItemsFromLabels([promised])
      : getAvailableDiscounts(premium, total),
    /** The amount to pay. */
    discount,
    /** Of the vouchers; unknown where the backend may have taken the amount off them already. */
    remainingDiscount: promised ? undefined : total && takeDiscount(total, selectedDiscount),
    installmentPrizeZero: isUsed && isNothingLeft(discount),
    disableButton: isUsed && !isChosen,
    /** What the request says of the voucher. */
    request: isChosen ? { discount, refund: selectedDiscount } : undefined,
    onRefundCheckboxClick: () => setIsUsed(!isUsed),
    selectedDiscountChange: (_id: string, amount: string) => setSelectedDiscount(amount),
  };
};
