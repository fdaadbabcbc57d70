import type { TooltipFlow } from '@/ui/tour/flows';
import type { Tour } from '@/ui/tour/TourTooltip';
import { useTour } from '@/ui/tour/useTour';

/** Points at the button that gives a policy another name, which its page lacks. The tour skips it. */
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

/** An archived policy takes no part in the tour, and must not use it up unseen: it is only asked to fill in its questionnaire. */
export const usePolicyTour = (isActive: boolean, isCovered: boolean): Tour => {
  const { tooltipFlow, ...tour } = useTour('insurance', { steps, isReady: isActive && !isCovered });
  const isShown = isActive || tooltipFlow?.type === 'insuranceIORPQuestionnaireAlert';
  return {
    ...tour,
    tooltipFlow: tooltipFlow && countShown(tooltipFlow),
    isTutorial: tour.isTutorial && isShown && !isCovered,
  };
};
