import { leadAway } from '@/core/navigation/loadingModal';
import { isOpen, navigateTo } from '@/core/navigation/navigator';
import { closesForm } from '@/core/navigation/openForms';
import { type ScreenName, Screens } from '@/core/navigation/screens';
import { localeManager } from '@/core/texts/localeManager';
import { showAlert } from '@/platform/alert';

/** A policy that is chosen there comes in the place of the one that a form may be about. */
const policyLists: (ScreenName | undefined)[] = [Screens.insuranceSelect, Screens.archive];

/**
 * Leads to a screen, or to a new one over all others, once nothing is being sent: whoever is filling in a form that
 * would go is asked before.
 */
export const leadTo = (name: ScreenName | undefined, lead: () => void) =>
  leadAway(() => {
    // The app has nothing to show to somebody who has yet to sign up.
    if (isOpen(Screens.logoutModal)) return;
    if (!closesForm(name) && !(policyLists.includes(name) && closesForm(Screens.insurance))) return lead();

    const discard = () => {
      navigateTo(Screens.home);
      lead();
    };
    showAlert(localeManager('profile.discard_change'), localeManager('profile.discard_change_message'), [
      { text: localeManager('profile.keep_on_change'), style: 'cancel' },
      { text: localeManager('profile.discard'), style: 'destructive', onPress: discard },
    ]);
  });
