import { useEffect, useRef } from 'react';
import { openLoadingModal } from '@/core/navigation/loadingModal';
import { useIsOnTop } from '@/core/navigation/useIsOnTop';
import { useOnScreenRemoved } from '@/core/navigation/useOnScreenRemoved';

/** Shows the loading modal over this screen while `isWaiting`, unless another screen is open on top. */
export const useLoadingModal = (isWaiting: boolean) => {
  const isOnTop = useIsOnTop();
  const close = useRef<() => void>(undefined);

  const closeModal = () => {
    close.current?.();
    close.current = undefined;
  };

  useEffect(() => {
    if (!isWaiting) closeModal();
    else if (isOnTop) close.current ??= openLoadingModal();
  }, [isOnTop, isWaiting]);
  useOnScreenRemoved(closeModal);
};
