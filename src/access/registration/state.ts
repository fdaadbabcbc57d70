/** The backend's codes for natural and legal persons. */
export const ClientTypeCode = { physicalPerson: '01', giuridicPerson: '02' } as const;

/** Data by which the backend finds the customer, and the new login e-mail. */
export interface RegistrationInput {
  email?: string;
  /** Fiscal code or VAT number. */
  fiscalCodeOrPIvaToCheck?: string;
  insuranceNumber?: string;
  /** Full content of the code scanned from a policy document. */
  matrix?: string;
  newEmail?: string;
}

/** Customer found by the backend, with the data entered to find them. Other people can't sign up. */
export interface RegistrationUserInfo {
  clientCode: string;
  clientTypeCode?: string;
  name?: string;
  lastName?: string;
  email?: string;
  fiscalCode?: string;
  pIva?: string;
  /** Only set if the customer was found by a policy. */
  insuranceNumber?: string;
  isScanned?: boolean;
}

/** Data that the customer enters for the new account. */
export interface NewAccount {
  /** Name of the person who signs up for a company. */
  name?: string;
  lastName?: string;
  email: string;
  phone: string;
  password: string;
  /** Consent to contracts in electronic form. */
  cce: boolean;
}

export interface RegistrationState {
  input: RegistrationInput;
}

export const registrationInitialState: RegistrationState = { input: {} };
