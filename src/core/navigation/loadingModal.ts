import { findRoutes, pushScreen } from './navigator';
import type { RouteParams } from './routeParams';
import { Screens } from './screens';

let pendingNavigation: (() => void) | undefined;

const isLoading = () => findRoutes(Screens.loadingModal, Screens.loading).length > 0;

/**
 * Navigates at once, or after loading: otherwise the customer could start another form while this one is
 * still being sent, or see their data while the session is being renewed.
 */
export const navigateAfterLoading = (navigate: () => void) => {
  if (isLoading()) pendingNavigation = navigate;
  else navigate();
};

/** Whether something opens after loading, such as a link. */
export const hasPendingNavigation = () => isLoading() && pendingNavigation !== undefined;

/**
 * Drops the pending navigation. Call it when a form is rejected: a link opened meanwhile would close the form
 * and lose its input.
 */
export const cancelPendingNavigation = () => {
  pendingNavigation = undefined;
};

const closeAndNavigate = (close: () => void) => () => {
  close();
  const navigate = pendingNavigation;
  pendingNavigation = undefined;
  if (navigate) navigateAfterLoading(navigate);
};

/** Returns a function that closes this modal only, and may be called repeatedly. */
export const openLoadingModal = (params?: RouteParams['LoadingModal']) =>
  closeAndNavigate(pushScreen(Screens.loadingModal, params));

/** Like `openLoadingModal`, but covers the whole app. */
export const openLoadingScreen = () => closeAndNavigate(pushScreen(Screens.loading));
