import type { ReactElement } from 'react';
import type { TooltipIds } from '@/ui/tour/flows';
import type { useTour } from '@/ui/tour/useTour';

export type Tour = ReturnType<typeof useTour>;

interface Props {
  tour: Tour;
  steps: readonly TooltipIds[];
  /** Of the child, which only the bubble's button can take the place of in a tutorial. */
  onPress?: () => void;
  children: ReactElement;
}

export const isAtStep = ({ isTutorial, tooltipFlow }: Tour, steps: readonly TooltipIds[]) =>
  isTutorial && !!tooltipFlow && steps.includes(tooltipFlow.currentStep);

/** Hangs the tour's bubble on its child while the tour is at one of these steps. */
export const TourStop = ({ tour, steps, onPress, children }: Props) => {
  const { tooltipFlow, createTooltip, onPressTutorialStep } = tour;
  if (!tooltipFlow || !isAtStep(tour, steps)) return children;

  return createTooltip({
    tooltipFlow,
    isVisible: true,
    onChildrenPress: tooltipFlow.mandatory ? undefined : onPress,
    onTooltipContentButtonPress: onPressTutorialStep,
  })(children);
};
