import { isFormOpen } from '@/core/navigation/openForms';
import { localeManager } from '@/core/texts/localeManager';
import { showAlert } from '@/platform/alert';

/** The tabs lie beneath every form: whoever is filling one in is asked before it goes. */
export const leadToTab = (lead: () => void) => {
  if (!isFormOpen()) return lead();
  showAlert(localeManager('profile.discard_change'), localeManager('profile.discard_change_message'), [
    { text: localeManager('profile.keep_on_change'), style: 'cancel' },
    { text: localeManager('profile.discard'), style: 'destructive', onPress: lead },
  ]);
};
