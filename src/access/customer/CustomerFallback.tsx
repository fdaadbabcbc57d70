import { useEffectEvent, useLayoutEffect } from 'react';
import { useAppSelector } from '@/core/state';
import { FieldsFallback } from '@/ui/loading/FieldsFallback';
import { useRetryCustomer } from './useRetryCustomer';

/** Replaces fields or buttons until the customer's record has loaded, and loads it again if that had failed. */
export const CustomerFallback = () => {
  const isLoading = useAppSelector(({ auth }) => auth.load);
  const load = useRetryCustomer();

  // In a layout effect, so that the old error doesn't show for a moment.
  const retry = useEffectEvent(() => {
    if (!isLoading) load();
  });
  useLayoutEffect(() => void retry(), []);

  return <FieldsFallback isLoading={isLoading} load={load} />;
};
