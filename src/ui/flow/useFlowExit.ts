import { useState } from 'react';
import { closeRoute } from '@/core/navigation/navigator';

/**
 * `askToLeave` opens the `FlowExitModal`, which takes `exitModal` as props. The flow closes by its own route
 * key, so that a screen opened over it stays open.
 */
export const useFlowExit = (routeKey: string, closeFlow = () => closeRoute(routeKey)) => {
  const [confirmedExit, setConfirmedExit] = useState<() => void>();

  return {
    askToLeave: () => setConfirmedExit(() => closeFlow),
    /** For "back" on the first page: returns to the previous screen, even if `closeFlow` does something else. */
    askToGoBack: () => setConfirmedExit(() => () => closeRoute(routeKey)),
    exitModal: {
      isVisible: confirmedExit !== undefined,
      onConfirmExit: () => {
        setConfirmedExit(undefined);
        confirmedExit?.();
      },
      onDiscardExit: () => setConfirmedExit(undefined),
    },
  };
};
