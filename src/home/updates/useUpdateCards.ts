import { useState } from 'react';
import { useAppSelector } from '@/core/state';
import { useLastLoaded } from '@/core/useLastLoaded';
import { getTooltipWalkthroughFlowByGroup } from '@/ui/tour/selectors';
import { areUpdateCardsLoading, getUpdateCards } from './selectors';

/** None while they are still to come. */
export const useUpdateCards = () => {
  const isLoading = useAppSelector(areUpdateCardsLoading);
  const isTouring = useAppSelector(
    (state) => getTooltipWalkthroughFlowByGroup(state, 'home')?.status === 'enabled',
  );

  // The order in which they came stays: at the end of the tour they would change places under the finger.
  const [isLoyaltyFirst, setIsLoyaltyFirst] = useState<boolean>();
  if (!isLoading && isLoyaltyFirst === undefined) setIsLoyaltyFirst(isTouring);

  const cards = useAppSelector((state) => getUpdateCards(state, isLoyaltyFirst ?? isTouring));
  return useLastLoaded(cards, isLoading);
};
