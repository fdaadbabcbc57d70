export type RegistrationType = 'withEmail' | 'withInsurance';

/** The backend's codes for natural and legal persons. */
export const ClientTypeCode = { physicalPerson: '01', giuridicPerson: '02' } as const;

/** What the customer types or scans on the way to an account, or to a new login e-mail. */
export interface RegistrationInput {
  email?: string;
  /** As typed; `fiscalCode` or `pIva` holds it once it is confirmed. */
  fiscalCodeOrPIvaToCheck?: string;
  fiscalCode?: string;
  pIva?: string;
  insuranceNumber?: string;
  /** The whole code scanned from a policy document. */
  matrix?: string;
  /** Consent to contracts in electronic form. */
  cce?: boolean;
  name?: string;
  lastName?: string;
  phone?: string;
  password?: string;
}

/** The customer whom the backend knows by these data. */
export interface RegistrationUserInfo {
  clientCode: string;
  clientTypeCode?: string;
  name?: string;
  lastName?: string;
}

/** It lives in memory only: the password stands here in clear until the sign-up ends. */
export interface RegistrationState {
  type: RegistrationType;
  input: RegistrationInput;
  user?: RegistrationUserInfo;
}

export const registrationInitialState: RegistrationState = {
  type: 'withEmail',
  input: { insuranceNumber: '', fiscalCodeOrPIvaToCheck: '' },
};
