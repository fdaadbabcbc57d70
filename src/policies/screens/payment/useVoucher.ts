import { useState } from 'react';
import { getRefund, getRefunds } from '@/access/selectors';
import { createPickerItemsFromLabels } from '@/core/formatters/pickerItems';
import { useIsOnTop } from '@/core/navigation/useIsOnTop';
import { useAppSelector } from '@/core/state';
import type { AdditionalInfoModel } from '@/policies/model/additionalInfo/additionalInfo';
import { isNothingLeft } from '@/policies/model/refunds/calculateDiscount';
import { getSpentRefund } from '@/policies/model/renewal/attempts/selectors';
import { useVoucherLoad } from './useVoucherLoad';
import { getAvailableDiscounts, INIT_SELECTED_DISCOUNT, takeDiscount } from './voucherRules';

interface Payment {
  kind: 'renewal' | 'instalment';
  /** Missing until it has loaded. */
  record?: AdditionalInfoModel;
  /** "245,10" */
  premium?: string;
  /** True if the payment can be sent. */
  isCurrent: boolean;
  /** After sending, the vouchers are shown as they were before. */
  isSent?: boolean;
}

/** Returns the latest value, but keeps the last one once the payment is sent. */
const useUntilSent = <Value>(latest: Value, isSent: boolean) => {
  const [value, setValue] = useState(latest);
  if (!isSent && value !== latest) setValue(latest);
  return value;
};

/** State of the voucher choice: the amount to use and the amount due. */
export const useVoucher = ({ kind, record, premium, isCurrent, isSent = false }: Payment) => {
  // While the payment is being sent, the loading modal covers the screen.
  const isSending = !useIsOnTop() || isSent;
  const total = useUntilSent(useAppSelector(getRefund), isSending);
  const vouchers = useUntilSent(useAppSelector(getRefunds), isSending);
  const { isLoading, hasFailed, mayBeSpent, retry } = useVoucherLoad();
  const [isTicked, setIsTicked] = useState(false);
  const [chosen, setChosen] = useState(INIT_SELECTED_DISCOUNT);

  // A retry must use the voucher of the first attempt, even if only the retry finds out that it was spent.
  const latestSpent = useAppSelector((state) => record && getSpentRefund(state, kind, record));
  const spent = useUntilSent(latestSpent, isSent);
  if (spent && !(isTicked && chosen === spent)) {
    setIsTicked(true);
    setChosen(spent);
  }

  const isRefundAvailable = Boolean(vouchers?.length) || spent !== undefined;
  // Without vouchers there is no checkbox to untick.
  const isUsed = isTicked && isRefundAvailable;
  const isAmountUnknown = mayBeSpent && !spent && !isSent;
  const availableDiscounts = spent
    ? createPickerItemsFromLabels([spent])
    : getAvailableDiscounts(premium, total);
  // The chosen amount may have been spent by another payment.
  const isOffered = isSent || isAmountUnknown || availableDiscounts.some(({ value }) => value === chosen);
  const selectedDiscount = isOffered ? chosen : INIT_SELECTED_DISCOUNT;
  const isChosen = isUsed && selectedDiscount !== INIT_SELECTED_DISCOUNT;
  const discount = premium && isUsed ? takeDiscount(premium, selectedDiscount) : premium;
  // Unknown after an earlier attempt, because the backend may have subtracted its voucher already.
  const left = isAmountUnknown || spent ? undefined : total && takeDiscount(total, selectedDiscount);

  return {
    total,
    isRefundAvailable,
    isLoading,
    hasFailed,
    retry,
    /** True while an earlier payment may have spent vouchers. */
    isAmountUnknown,
    isUsed,
    isChosen,
    isFixed: spent !== undefined || !isCurrent,
    selectedDiscount,
    availableDiscounts,
    /** Amount due after the voucher. */
    discount,
    /** Amount left on the vouchers, if it is known. */
    remainingDiscount: useUntilSent(left, isSending),
    installmentPrizeZero: isUsed && isNothingLeft(discount),
    disableButton: isUsed && !isChosen,
    /** Amount that the vouchers pay. Undefined without a voucher. */
    refund: isChosen ? selectedDiscount : undefined,
    onRefundCheckboxClick: () => setIsTicked(!isTicked),
    selectedDiscountChange: (_id: string, amount: string) => setChosen(amount),
  };
};
