import { useState } from 'react';
import { closeRoute } from '@/core/navigation/navigator';

/**
 * `askToLeave` opens the `FlowExitModal`, which takes `exitModal` as props. The flow closes by its own route
 * key, so that a screen opened over it stays open.
 */
export const useFlowExit = (routeKey: string, leave = () => closeRoute(routeKey)) => {
  const [way, setWay] = useState<() => void>();

  return {
    askToLeave: () => setWay(() => leave),
    /** For "back" on the first page: returns to the previous screen, even if `leave` does something else. */
    askToGoBack: () => setWay(() => () => closeRoute(routeKey)),
    exitModal: {
      isVisible: way !== undefined,
      onConfirmExit: () => {
        setWay(undefined);
        way?.();
      },
      onDiscardExit: () => setWay(undefined),
    },
  };
};
