import { useEffectEvent, useLayoutEffect, useState } from 'react';
import { useStore } from 'react-redux';
import { isLoadPending, voucherLoads } from '@/access/loads/selectors';
import { useRetryOnOpen } from '@/access/loads/useRetryLoads';
import { areVouchersLoading } from '@/access/selectors';
import { useIsOnTop } from '@/core/navigation/useIsOnTop';
import { type RootState, useAppSelector } from '@/core/state';
import { useLastLoaded } from '@/core/useLastLoaded';
import { useUntilLate } from '@/core/useUntilLate';
import { settleVouchersLoading } from '@/policies/model/renewal/actions';
import { areVouchersOutdated } from '@/policies/model/selectors/slice';

/** Loads the vouchers again if that had failed, or if a payment may have spent some since. */
export const useVoucherLoad = () => {
  const store = useStore<RootState>();
  const isOnTop = useIsOnTop();
  const areOutdated = useAppSelector(areVouchersOutdated);
  // Under a modal, the screen shows the payment as it was sent.
  const mayBeSpent = isOnTop && areOutdated;
  const settle = () => store.dispatch(settleVouchersLoading());
  const settleFirst = useEffectEvent(settle);

  // In a layout effect, so that no error shows before the vouchers are loading.
  useLayoutEffect(() => {
    if (mayBeSpent) settleFirst();
  }, [mayBeSpent]);

  const load = useRetryOnOpen(...voucherLoads);
  const [retries, setRetries] = useState(0);
  const isPending = useAppSelector(areVouchersLoading);
  const isLoading = useUntilLate(isPending, retries);
  // Vouchers that are late count as failed.
  const hasFailed = useLastLoaded(load.hasFailed || isPending, isLoading) ?? false;

  const retry = () => {
    setRetries(retries + 1);
    if (!mayBeSpent) load.retry();
    // Another request would replace the pending one, which may only be slow.
    else if (!isLoadPending(store.getState(), 'vouchers')) settle();
  };

  return {
    /** For 15 seconds at most. */
    isLoading,
    /** Keeps its value during a retry. */
    hasFailed,
    /** True while an earlier payment may have spent vouchers. */
    mayBeSpent,
    retry,
  };
};
