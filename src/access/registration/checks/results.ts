import { Analytics } from '@/core/analytics/analytics';
import { AccessEvents } from '@/core/analytics/user';
import { navigateTo } from '@/core/navigation/navigator';
import { Screens } from '@/core/navigation/screens';
import { localeManager } from '@/core/texts/localeManager';
import type { TextKey } from '@/core/texts/textKey';
import { type ShowResult, failure } from '@/ui/modals/withLoadingModal';
import type { RegistrationUserInfo } from '../state';

const showError =
  (reason: TextKey): ShowResult =>
  () =>
    failure({ title: localeManager(reason) })();

export const showGenericError = showError('loyalties.genericError');
export const showServiceError = showError('insurances.service_error');
export const showAlreadyRegistered = showError('auth.emailCheck.signup_user_already_registered');
export const showSameEmailError = showError('auth.emailCheck.email_should_be_different');
export const showNotRegistered = failure({ title: 'Utenza non registrata' });
export const showEmailTaken = failure({ title: 'Email già registrata, aggiorna i tuoi dati' });
export const showCustomerNotFound: ShowResult = () => navigateTo(Screens.attention);
export const showUnder18Error: ShowResult = () => navigateTo(Screens.under18ErrorModal);

export const openCredentials =
  (client: RegistrationUserInfo): ShowResult =>
  () =>
    navigateTo(Screens.credentials, { client });

export const openSignUp =
  (client: RegistrationUserInfo): ShowResult =>
  () => {
    openCredentials(client)();
    Analytics.user.onPressEvent(AccessEvents.signUp);
  };

export const openUsernameRequest =
  ({ fiscalCode, pIva }: RegistrationUserInfo): ShowResult =>
  () =>
    navigateTo(Screens.resetUsernameRequest, { personCode: fiscalCode ?? pIva ?? '' });
