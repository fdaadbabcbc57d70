import { useTour } from '@/ui/tour/useTour';
import type { Tour } from './TourStop';

/** The first has no element here, and is skipped: a policy can't be given another name on its page. */
const steps = [
  'insuranceTutorialHeaderStep',
  'insuranceTutorialCardStep',
  'insuranceTutorialFooterStep',
  'insuranceCarLearnFooterStep',
  'insuranceHealthLearnFooterStep',
  'insuranceHomeLearnFooterStep',
] as const;

/** The tour of a policy in force. An archived one must not use it up unseen. */
export const usePolicyTour = (isShown: boolean): Tour => {
  const tour = useTour('insurance', { steps, isDrawn: isShown });
  return { ...tour, isTutorial: tour.isTutorial && isShown };
};
