import { navigateTo } from '@/core/navigation/navigator';
import { Screens } from '@/core/navigation/screens';
import type { editPrivacyFlags } from '../actions';

/** Nothing can be done for a customer who denies the processing of his data; his answer stays as it is. */
export function* editPrivacy({ payload }: ReturnType<typeof editPrivacyFlags>) {
  if (payload.FlagPrivacyDatiPersonali === '0') {
    navigateTo(Screens.error, { title: 'Prestare il consenso è obbligatorio' });
  }
}
