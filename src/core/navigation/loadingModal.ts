import { isOpen, pushScreen } from './navigator';
import type { RouteParams } from './routeParams';
import { Screens } from './screens';

let pendingNavigation: (() => void) | undefined;

/**
 * Leads the customer away from where he is. One who waits behind a loading modal is led away once it has gone: he might
 * fill in the next form while the one before is still being sent.
 */
export const navigateAfterLoading = (lead: () => void) => {
  if (isOpen(Screens.loadingModal)) pendingNavigation = lead;
  else lead();
};

/** Whoever is refused what he has filled in goes nowhere: a link that he followed meanwhile would take it from him. */
export const cancelPendingNavigation = () => {
  pendingNavigation = undefined;
};

/** Opens a loading modal, and returns what closes that one, however often it is called. */
export const openLoadingModal = (params?: RouteParams['LoadingModal']) => {
  const close = pushScreen(Screens.loadingModal, params);
  return () => {
    close();
    const lead = pendingNavigation;
    pendingNavigation = undefined;
    if (lead) navigateAfterLoading(lead);
  };
};
