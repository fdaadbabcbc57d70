import { useState } from 'react';
import { closeRoute } from '@/core/navigation/navigator';

/**
 * What a flow needs to be left: `askToLeave` shows its `FlowExitModal`, which takes the rest. The flow closes by
 * its own key, so that whatever has come over it meanwhile stays.
 */
export const useFlowExit = (routeKey: string, leave = () => closeRoute(routeKey)) => {
  const [way, setWay] = useState<() => void>();

  return {
    askToLeave: () => setWay(() => leave),
    /** For a way back that leads out of the flow, to the screen before it, wherever its cross leads. */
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
