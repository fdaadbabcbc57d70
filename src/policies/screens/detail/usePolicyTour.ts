import type { TooltipFlow } from '@/ui/tour/flows';
import type { Tour } from '@/ui/tour/TourTooltip';
import { useTour } from '@/ui/tour/useTour';

/** Step for the button that renames a policy. This page doesn't have that button, so the step is skipped. */
const MISSING = 'insuranceTutorialHeaderStep';

const steps = [
  MISSING,
  'insuranceTutorialCardStep',
  'insuranceTutorialFooterStep',
  'insuranceCarLearnFooterStep',
  'insuranceHealthLearnFooterStep',
  'insuranceHomeLearnFooterStep',
] as const;

const countShown = (flow: TooltipFlow) => ({ ...flow, steps: flow.steps.filter((step) => step !== MISSING) });

/**
 * Archived policies don't start the tour, so that it isn't marked as seen. They only show the reminder of the
 * questionnaire.
 */
export const usePolicyTour = (isActive: boolean, isCovered: boolean): Tour => {
  const { tooltipFlow, ...tour } = useTour('insurance', { steps, isReady: isActive && !isCovered });
  const isShown = isActive || tooltipFlow?.type === 'insuranceIORPQuestionnaireAlert';
  return {
    ...tour,
    tooltipFlow: tooltipFlow && countShown(tooltipFlow),
    isTutorial: tour.isTutorial && isShown && !isCovered,
  };
};
