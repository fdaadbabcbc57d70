import { navigateTo } from '@/core/navigation/navigator';
import { Screens } from '@/core/navigation/screens';
import type { editPrivacyFlags } from '../actions';

/** Refusing the mandatory consent shows an error, but the choice stays as the customer set it. */
export function* editPrivacy({ payload }: ReturnType<typeof editPrivacyFlags>) {
  if (payload.FlagPrivacyDatiPersonali === '0') {
    navigateTo(Screens.error, { title: 'Prestare il consenso è obbligatorio' });
  }
}
