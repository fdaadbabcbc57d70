import { useEffect } from 'react';
import { useAppDispatch } from '@/core/state';
import { tooltipsUpdateFlowConditionalAction } from '@/ui/tour/actions';
import { useTour } from '@/ui/tour/useTour';
import { isLoyalty, type UpdateCard } from './updateCard';

export const loyaltySteps = ['homeTutorialLoyaltyStep'] as const;

/**
 * Adds the loyalty step to the tour on Home. Customers whose contests are all closed have no loyalty card, so
 * the step is removed.
 */
export const useLoyaltyTour = (cards?: UpdateCard[]) => {
  const dispatch = useAppDispatch();
  const tour = useTour('home', { steps: loyaltySteps, isReady: !!cards });

  const { isTutorial, tooltipFlow: flow } = tour;
  const isAhead = flow?.currentStep === 'homeTutorialHeaderStep' && flow.steps.includes(loyaltySteps[0]);
  const mustGo = isTutorial && isAhead && !!cards && !cards.some(isLoyalty);

  useEffect(() => {
    if (!mustGo) return;
    dispatch(
      tooltipsUpdateFlowConditionalAction({ group: 'home', type: 'homeTutorial', conditionalMet: false }),
    );
  }, [dispatch, mustGo]);

  return tour;
};
