import { useBackHandler } from '@/core/navigation/useBackHandler';
import { useCloseOnce } from './useCloseOnce';

/** The way out of a modal that tells an outcome, which the back button and a swipe take too. */
export const useAcknowledge = (key: string, goOn: () => void) => {
  const closeOnce = useCloseOnce(key);

  const acknowledge = (andThen?: () => void) =>
    closeOnce(() => {
      goOn();
      andThen?.();
    });
  useBackHandler(() => acknowledge());

  return acknowledge;
};
