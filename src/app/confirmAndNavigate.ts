import { navigateAfterLoading } from '@/core/navigation/loadingModal';
import { closeScreens, isOpen, navigateTo, reopenOnTop } from '@/core/navigation/navigator';
import { closesUnsavedForm, isFormOpen } from '@/core/navigation/unsavedForms';
import type { PlainScreenName } from '@/core/navigation/routeParams';
import { type ScreenName, Screens } from '@/core/navigation/screens';
import { localeManager } from '@/core/texts/localeManager';
import { showAlert } from '@/platform/alert';

/** A policy that is chosen there comes in the place of the one that a form may be about. */
const policyLists: ScreenName[] = [Screens.insuranceSelect, Screens.archive];

interface Navigation {
  /** Whether a form that the customer is filling in would go. */
  closesUnsavedForm: () => boolean;
  navigate: () => void;
  /** Leads on once the customer has given that form up. */
  discard?: () => void;
}

/** Waits until nothing is being sent, and asks before a form goes. */
const confirmUnsavedForm = (navigation: Navigation) =>
  navigateAfterLoading(() => {
    // The app has nothing to show to somebody who has yet to sign up.
    if (isOpen(Screens.logoutModal)) return;
    if (!navigation.closesUnsavedForm()) return navigation.navigate();

    showAlert(localeManager('profile.discard_change'), localeManager('profile.discard_change_message'), [
      { text: localeManager('profile.keep_on_change'), style: 'cancel' },
      {
        text: localeManager('profile.discard'),
        style: 'destructive',
        onPress: navigation.discard ?? navigation.navigate,
      },
    ]);
  });

/** Leads to a screen, or to a new one over all others. */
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
 * Leads to a list that comes over the open forms. The screens that a choice there opens are closed first: it would
 * return to them, and take all that lies over them away.
 */
export const confirmAndOpenList = (name: PlainScreenName, ...opened: ScreenName[]) =>
  confirmUnsavedForm({
    closesUnsavedForm: () => closesUnsavedForm() || isFormOpen(...opened),
    navigate: () => {
      // The list would open beneath a modal.
      navigateTo(Screens.main);
      closeScreens(...opened);
      reopenOnTop(name);
    },
  });
