import { useBackHandler } from '@/core/navigation/useBackHandler';
import { useCloseOnce } from './useCloseOnce';

/** Closes a result modal and calls `onAcknowledge`; the back button and the swipe do the same. */
export const useAcknowledge = (key: string, onAcknowledge: () => void) => {
  const closeOnce = useCloseOnce(key);

  const acknowledge = (andThen?: () => void) =>
    closeOnce(() => {
      onAcknowledge();
      andThen?.();
    });
  useBackHandler(() => acknowledge());

  return acknowledge;
};
