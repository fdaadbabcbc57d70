import { useState } from 'react';
import { useAppSelector } from '@/core/state';
import { useLastLoaded } from '@/core/useLastLoaded';
import { getTooltipWalkthroughFlowByGroup } from '@/ui/tour/selectors';
import { areUpdateCardsLoading, getUpdateCards } from './selectors';

/** Undefined while loading. */
export const useUpdateCards = () => {
  const isLoading = useAppSelector(areUpdateCardsLoading);
  const isTouring = useAppSelector(
    (state) => getTooltipWalkthroughFlowByGroup(state, 'home')?.status === 'enabled',
  );

  // Keeps the first order: otherwise the cards would swap places when the tour ends, just as the customer
  // taps one.
  const [isLoyaltyFirst, setIsLoyaltyFirst] = useState<boolean>();
  if (!isLoading && isLoyaltyFirst === undefined) setIsLoyaltyFirst(isTouring);

  const cards = useAppSelector((state) => getUpdateCards(state, isLoyaltyFirst ?? isTouring));
  return useLastLoaded(cards, isLoading);
};
