import type { ReactElement } from 'react';
import type { TooltipIds } from './flows';
import type { useTour } from './useTour';

export type Tour = ReturnType<typeof useTour>;

interface Props {
  tour: Tour;
  steps: readonly TooltipIds[];
  /** What a press on the child does. A tutorial lets nobody press it. */
  onPress?: () => void;
  /** Where closing the bubble has a meaning of its own. */
  onClose?: () => void;
  children: ReactElement;
}

export const isAtStep = ({ isTutorial, tooltipFlow }: Tour, steps: readonly TooltipIds[]) =>
  isTutorial && !!tooltipFlow && steps.includes(tooltipFlow.currentStep);

/** Hangs the tour's bubble on its child while the tour is at one of these steps. */
export const TourTooltip = ({ tour, steps, onPress, onClose, children }: Props) => {
  const { tooltipFlow, createTooltip, onPressTutorialStep } = tour;
  if (!tooltipFlow || !isAtStep(tour, steps)) return children;

  return createTooltip({
    tooltipFlow,
    isVisible: true,
    onChildrenPress: tooltipFlow.mandatory ? undefined : onPress,
    onTooltipContentButtonPress: onPressTutorialStep,
    onTooltipClosePress: onClose,
  })(children);
};
