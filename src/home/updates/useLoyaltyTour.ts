import { useEffect } from 'react';
import { useAppDispatch } from '@/core/state';
import { tooltipsUpdateFlowConditionalAction } from '@/ui/tour/actions';
import { useTour } from '@/ui/tour/useTour';
import { isLoyalty, type UpdateCard } from './updateCard';

export const loyaltySteps = ['homeTutorialLoyaltyStep'] as const;

/** The tour's step at a loyalty card. Whoever has only contests that are over has no card, and no such step. */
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
