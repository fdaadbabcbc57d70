import { useEffectEvent, useLayoutEffect, useState } from 'react';
import { useStore } from 'react-redux';
import { isLoadPending, voucherLoads } from '@/access/loads/selectors';
import { useRetryOnOpen } from '@/access/loads/useRetryLoads';
import { areVouchersLoading, getRefund, getRefunds } from '@/access/selectors';
import { createPickerItemsFromLabels } from '@/core/formatters/pickerItems';
import { useIsOnTop } from '@/core/navigation/useIsOnTop';
import { type RootState, useAppSelector } from '@/core/state';
import { useLastLoaded } from '@/core/useLastLoaded';
import { useUntilLate } from '@/core/useUntilLate';
import type { AdditionalInfoModel } from '@/policies/model/additionalInfo/additionalInfo';
import { isNothingLeft } from '@/policies/model/refunds/calculateDiscount';
import { settleVouchersLoading } from '@/policies/model/renewal/actions';
import { areVouchersOutdated, getSpentRefund } from '@/policies/model/renewal/attempts/selectors';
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

/**
 * Reads the vouchers again after a payment that may have spent some. Until that succeeds, the app doesn't know
 * how much is left.
 */
const useSettledVouchers = () => {
  const store = useStore<RootState>();
  const isOnTop = useIsOnTop();
  const areOutdated = useAppSelector(areVouchersOutdated);
  // Under a modal, the screen shows the payment as it was sent.
  const needsReading = isOnTop && areOutdated;
  const settle = () => store.dispatch(settleVouchersLoading());
  const settleFirst = useEffectEvent(settle);

  // In a layout effect, so that no error shows before the vouchers are loading.
  useLayoutEffect(() => {
    if (needsReading) settleFirst();
  }, [needsReading]);

  const retrySettling = () => {
    // Another request would replace the pending one, which may only be slow.
    if (!isLoadPending(store.getState(), 'vouchers')) settle();
  };
  return { needsReading, retrySettling };
};

/** State of the voucher choice: the amount to use and the amount due. */
export const useVoucher = ({ kind, record, premium, isCurrent, isSent = false }: Payment) => {
  const total = useUntilSent(useAppSelector(getRefund), isSent);
  const vouchers = useUntilSent(useAppSelector(getRefunds), isSent);
  const { needsReading, retrySettling } = useSettledVouchers();
  const { hasFailed, retry: retryLoads } = useRetryOnOpen(...voucherLoads);
  const [attempt, setAttempt] = useState(0);
  const arePending = useAppSelector(areVouchersLoading);
  const areLoading = useUntilLate(arePending, attempt);
  // Vouchers that are late count as unknown.
  const areUnknown = useLastLoaded(hasFailed || arePending, areLoading);
  const [isUsed, setIsUsed] = useState(false);
  const [chosen, setChosen] = useState(INIT_SELECTED_DISCOUNT);

  // A retry must use the voucher of the first attempt.
  const spent = useAppSelector((state) => record && getSpentRefund(state, kind, record));
  if (spent && !(isUsed && chosen === spent)) {
    setIsUsed(true);
    setChosen(spent);
  }

  const isRefundAvailable = Boolean(vouchers?.length) || spent !== undefined;
  const isUnsettled = needsReading && !spent && !isSent;
  const availableDiscounts = spent
    ? createPickerItemsFromLabels([spent])
    : getAvailableDiscounts(premium, total);
  // The chosen amount may have been spent by another payment.
  const isOffered = isSent || isUnsettled || availableDiscounts.some(({ value }) => value === chosen);
  const selectedDiscount = isOffered ? chosen : INIT_SELECTED_DISCOUNT;
  const isChosen = isUsed && selectedDiscount !== INIT_SELECTED_DISCOUNT;
  const discount = premium && isUsed ? takeDiscount(premium, selectedDiscount) : premium;

  const retry = () => {
    setAttempt(attempt + 1);
    if (needsReading) retrySettling();
    else retryLoads();
  };

  return {
    total,
    isRefundAvailable,
    /** True if the app doesn't know whether the customer has vouchers, also during a retry. */
    areMissing: !isRefundAvailable && areUnknown === true,
    retry,
    isUsed,
    isChosen,
    /** True while an earlier payment may have spent the vouchers. */
    isUnsettled,
    /** True until the app knows which vouchers the customer has, for 15 seconds at most. */
    areLoading,
    isFixed: spent !== undefined || !isCurrent,
    selectedDiscount,
    availableDiscounts,
    /** Amount due after the voucher. */
    discount,
    /**
     * Amount left on the vouchers. Unknown after a payment, because the backend may have subtracted its
     * voucher already.
     */
    remainingDiscount:
      isUnsettled || (spent && !isSent) ? undefined : total && takeDiscount(total, selectedDiscount),
    installmentPrizeZero: isUsed && isNothingLeft(discount),
    disableButton: isUsed && (isUnsettled || !isChosen),
    /** Amount that the vouchers pay. Undefined without a voucher. */
    refund: isChosen ? selectedDiscount : undefined,
    onRefundCheckboxClick: () => setIsUsed(!isUsed),
    selectedDiscountChange: (_id: string, amount: string) => setChosen(amount),
  };
};
