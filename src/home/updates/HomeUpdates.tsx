import { useTour } from '@/ui/tour/useTour';

/** What there is for the customer today, between the greeting and the policies. */
export const HomeUpdates = () => {
  useTour('home', { steps: ['homeTutorialLoyaltyStep'] });
  return null;
};
