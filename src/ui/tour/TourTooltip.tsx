import type { ReactElement } from 'react';
import type { TooltipIds } from './flows';
import type { useTour } from './useTour';

export type Tour = ReturnType<typeof useTour>;

interface Props {
  tour: Tour;
  steps: readonly TooltipIds[];
  /** Called by a press on the child; ignored in a `mandatory` flow. */
  onPress?: () => void;
  /** Called when the customer closes the tooltip. */
  onClose?: () => void;
  children: ReactElement;
}

export const isAtStep = ({ isTutorial, tooltipFlow }: Tour, steps: readonly TooltipIds[]) =>
  isTutorial && !!tooltipFlow && steps.includes(tooltipFlow.currentStep);

/** Shows the tour's tooltip beside its child while the tour is at one of `steps`. */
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
