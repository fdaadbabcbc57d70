import { useBackHandler } from '@/core/navigation/useBackHandler';
import { useCloseOnce } from './useCloseOnce';

/** Closes a result modal and calls `goOn`; the back button and the swipe do the same. */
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
