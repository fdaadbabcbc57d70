import { Environment, getInitialConfiguration } from '@/core/configuration/native';
import { logEvent, setUserProperties } from '@/platform/thirdParty/analytics';

export enum AccessEvents {
  login = 'login',
  signUp = 'sign_up',
  recoverPassword = 'recupero_password',
  logout = 'logout',
}

export enum RegistrationEvent {
  standard = 'standard',
  insurance_scan = 'scansione_polizza',
}

export const UserEvents = {
  /** `userID` must already be encrypted. */
  setUserInfoOnLogin: (userID: string, birthDate: string, target: string, gender: string) =>
    setUserProperties({
      userStatus: 'logged',
      userID,
      environment: getInitialConfiguration().environment === Environment.prod ? 'production' : 'staging',
      dateOfBirth: birthDate.replace('-', '_'),
      userTarget: [...new Set(target.split(','))].join(),
      gender,
    }),

  /** Otherwise later events would be attributed to the previous customer. */
  clearUserInfo: () =>
    setUserProperties({
      userStatus: '',
      userID: '',
      environment: '',
      dateOfBirth: '',
      userTarget: '',
      gender: '',
    }),

  onPressEvent: (name: AccessEvents) => logEvent(name),

  registrationEvent: (scanned: boolean) =>
    logEvent('sign_up', { tipo: scanned ? RegistrationEvent.insurance_scan : RegistrationEvent.standard }),
};
