import { useState } from 'react';
import { closeRoute } from '@/core/navigation/navigator';

/**
 * What a flow needs to be left: `askToLeave` shows its `FlowExitModal`, which takes the rest. The flow closes by
 * its own key, so that whatever has come over it meanwhile stays.
 */
export const useFlowExit = (routeKey: string, leave = () => closeRoute(routeKey)) => {
  const [isVisible, setIsVisible] = useState(false);

  return {
    askToLeave: () => setIsVisible(true),
    exitModal: {
      isVisible,
      onConfirmExit: () => {
        setIsVisible(false);
        leave();
      },
      onDiscardExit: () => setIsVisible(false),
    },
  };
};
