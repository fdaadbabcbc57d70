import { Analytics } from '@/core/analytics/analytics';
import { AccessEvents } from '@/core/analytics/user';
import { navigateTo } from '@/core/navigation/navigator';
import { Screens } from '@/core/navigation/screens';
import { localeManager } from '@/core/texts/localeManager';
import type { TextKey } from '@/core/texts/textKey';
import { type Ending, failure } from '@/ui/modals/withLoadingModal';
import type { RegistrationUserInfo } from '../state';

const refuse =
  (reason: TextKey): Ending =>
  () =>
    failure({ title: localeManager(reason) })();

export const refuseUnchecked = refuse('loyalties.genericError');
export const refuseForNow = refuse('insurances.service_error');
export const refuseRegistered = refuse('auth.emailCheck.signup_user_already_registered');
export const refuseSameEmail = refuse('auth.emailCheck.email_should_be_different');
export const refuseUnregistered = failure({ title: 'Utenza non registrata' });
export const refuseEmailOfAnother = failure({ title: 'Email già registrata, aggiorna i tuoi dati' });
export const refuseUnknown: Ending = () => navigateTo(Screens.attention);
export const refuseMinor: Ending = () => navigateTo(Screens.under18ErrorModal);

export const openCredentials =
  (client: RegistrationUserInfo): Ending =>
  () =>
    navigateTo(Screens.credentials, { client });

export const openSignUp =
  (client: RegistrationUserInfo): Ending =>
  () => {
    openCredentials(client)();
    Analytics.user.onPressEvent(AccessEvents.signUp);
  };

export const openUsernameRequest =
  ({ fiscalCode, pIva }: RegistrationUserInfo): Ending =>
  () =>
    navigateTo(Screens.resetUsernameRequest, { personCode: fiscalCode ?? pIva });
