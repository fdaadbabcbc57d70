import { useState, useSyncExternalStore } from 'react';
import { getRefund, getRefunds } from '@/access/selectors';
import { createPickerItemsFromLabels } from '@/core/formatters/pickerItems';
import { useAppSelector } from '@/core/state';
import type { AdditionalInfoModel } from '@/policies/model/additionalInfo/additionalInfo';
import { isNothingLeft } from '@/policies/model/refunds/calculateDiscount';
import { findPromisedRefund, subscribeToAttempts } from '@/policies/model/renewal/attempts';
import { getAvailableDiscounts, INIT_SELECTED_DISCOUNT, takeDiscount } from './voucherRules';

interface Payment {
  kind: 'renewal' | 'instalment';
  /** Missing until it is known what is paid. */
  record?: AdditionalInfoModel;
  /** "245,10" */
  premium?: string;
  /** Whether there is something to send yet. */
  isCurrent: boolean;
  /** The vouchers that it spends are told of as they were. */
  isSent?: boolean;
}

/** The latest value, or the last one before the payment was sent. */
const useUntilSent = <Value>(latest: Value, isSent: boolean) => {
  const [value, setValue] = useState(latest);
  if (!isSent && value !== latest) setValue(latest);
  return value;
};

/** How much of the vouchers goes into a payment, and what that leaves to pay. */
export const useVoucher = ({ kind, record, premium, isCurrent, isSent = false }: Payment) => {
  const total = useUntilSent(useAppSelector(getRefund), isSent);
  const vouchers = useUntilSent(useAppSelector(getRefunds), isSent);
  const [isUsed, setIsUsed] = useState(false);
  const [chosen, setChosen] = useState(INIT_SELECTED_DISCOUNT);

  // Who failed halfway goes on with the voucher that has been sent.
  const findPromised = () => record && findPromisedRefund(kind, record);
  const promised = useSyncExternalStore(subscribeToAttempts, findPromised);
  if (promised && !(isUsed && chosen === promised)) {
    setIsUsed(true);
    setChosen(promised);
  }

  const availableDiscounts = promised
    ? createPickerItemsFromLabels([promised])
    : getAvailableDiscounts(premium, total);
  // Another payment may have spent what was chosen here.
  const isOffered = isSent || availableDiscounts.some(({ value }) => value === chosen);
  const selectedDiscount = isOffered ? chosen : INIT_SELECTED_DISCOUNT;
  const isChosen = isUsed && selectedDiscount !== INIT_SELECTED_DISCOUNT;
  const discount = premium && isUsed ? takeDiscount(premium, selectedDiscount) : premium;

  return {
    total,
    isRefundAvailable: Boolean(vouchers?.length) || promised !== undefined,
    isUsed,
    isChosen,
    isFixed: promised !== undefined || !isCurrent,
    selectedDiscount,
    availableDiscounts,
    /** The amount to pay. */
    discount,
    /** Of the vouchers; unknown where the backend may have taken the amount off them already. */
    remainingDiscount: promised && !isSent ? undefined : total && takeDiscount(total, selectedDiscount),
    installmentPrizeZero: isUsed && isNothingLeft(discount),
    disableButton: isUsed && !isChosen,
    /** What the vouchers pay, if anything. */
    refund: isChosen ? selectedDiscount : undefined,
    onRefundCheckboxClick: () => setIsUsed(!isUsed),
    selectedDiscountChange: (_id: string, amount: string) => setChosen(amount),
  };
};
