import { isOpen, pushScreen } from './navigator';
import type { RouteParams } from './routeParams';
import { Screens } from './screens';

let pendingNavigation: (() => void) | undefined;

/**
 * Navigates at once, or after the loading modal has closed: otherwise the customer could start another form
 * while this one is still being sent.
 */
export const navigateAfterLoading = (navigate: () => void) => {
  if (isOpen(Screens.loadingModal)) pendingNavigation = navigate;
  else navigate();
};

/**
 * Drops the pending navigation. Call it when a form is rejected: a link opened meanwhile would close the form
 * and lose its input.
 */
export const cancelPendingNavigation = () => {
  pendingNavigation = undefined;
};

/** Returns a function that closes this modal only, and may be called repeatedly. */
export const openLoadingModal = (params?: RouteParams['LoadingModal']) => {
  const close = pushScreen(Screens.loadingModal, params);
  return () => {
    close();
    const navigate = pendingNavigation;
    pendingNavigation = undefined;
    if (navigate) navigateAfterLoading(navigate);
  };
};
