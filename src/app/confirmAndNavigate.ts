import { navigateAfterLoading } from '@/core/navigation/loadingModal';
import { closeScreens, findRoutes, isOpen, navigateTo, reopenOnTop } from '@/core/navigation/navigator';
import type { PlainScreenName, RouteParams } from '@/core/navigation/routeParams';
import { type ScreenName, Screens } from '@/core/navigation/screens';
import { closesUnsavedForm, isFormOpen } from '@/core/navigation/unsavedForms';
import { localeManager } from '@/core/texts/localeManager';
import { showAlert } from '@/platform/window/alert';

/** Choosing a policy there replaces the open policy, which an unsaved form may be about. */
const policyLists: ScreenName[] = [Screens.insuranceSelect, Screens.archive];

interface Navigation {
  /** Whether navigating would close a form with unsaved input. */
  closesUnsavedForm: () => boolean;
  navigate: () => void;
  /** Runs instead of `navigate` if the customer discards the form. */
  discard?: () => void;
}

/** Whether a modal demands a logout, since the session has expired or the account belongs to no customer. */
export const isLogoutDue = () =>
  isOpen(Screens.logoutModal) ||
  findRoutes(Screens.error).some(({ params }) => (params as RouteParams['Error'])?.doLogoutOnClick);

/** Waits for the loading modal, then asks before it closes an unsaved form. */
const confirmUnsavedForm = (navigation: Navigation) =>
  navigateAfterLoading(() => {
    if (isLogoutDue()) return;
    if (!navigation.closesUnsavedForm()) return navigation.navigate();

    showAlert(localeManager('profile.discard_change'), localeManager('profile.discard_change_message'), [
      { text: localeManager('profile.keep_on_change'), style: 'cancel' },
      {
        text: localeManager('profile.discard'),
        style: 'destructive',
        onPress: () => {
          // The session may have expired meanwhile.
          if (!isLogoutDue()) (navigation.discard ?? navigation.navigate)();
        },
      },
    ]);
  });

/**
 * For deep links and notifications: waits for the loading modal, then asks before it closes an unsaved form.
 */
export const confirmAndNavigate = (name: ScreenName, navigate: () => void) =>
  confirmUnsavedForm({
    closesUnsavedForm: () =>
      closesUnsavedForm(name) || (policyLists.includes(name) && closesUnsavedForm(Screens.insurance)),
    navigate,
    discard: () => {
      navigateTo(Screens.home);
      navigate();
    },
  });

/**
 * Pushes a list over the open forms. First closes `opened`, the screens that the list can open: otherwise
 * choosing an item would return to them and close everything above.
 */
export const confirmAndOpenList = (name: PlainScreenName, ...opened: ScreenName[]) =>
  confirmUnsavedForm({
    closesUnsavedForm: () => closesUnsavedForm() || isFormOpen(...opened),
    navigate: () => {
      // Otherwise the list would open under a modal.
      navigateTo(Screens.main);
      closeScreens(...opened);
      reopenOnTop(name);
    },
  });
