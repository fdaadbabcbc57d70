/** The backend's codes for natural and legal persons. */
export const ClientTypeCode = { physicalPerson: '01', giuridicPerson: '02' } as const;

/** What the customer types or scans to be found by, and the login e-mail that he wants. */
export interface RegistrationInput {
  email?: string;
  /** Fiscal code or VAT number. */
  fiscalCodeOrPIvaToCheck?: string;
  insuranceNumber?: string;
  /** The whole code scanned from a policy document. */
  matrix?: string;
  newEmail?: string;
}

/** The customer whom the backend knows, with the data that he was found by: no others are registered. */
export interface RegistrationUserInfo {
  clientCode: string;
  clientTypeCode?: string;
  name?: string;
  lastName?: string;
  email?: string;
  fiscalCode?: string;
  pIva?: string;
  /** Only of a customer who was found by a policy. */
  insuranceNumber?: string;
  isScanned?: boolean;
}

/** What the customer chooses for the new account. */
export interface NewAccount {
  /** Of the person who signs up for a company. */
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
