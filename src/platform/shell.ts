import { NativeModules } from 'react-native';

/** `docs/shell.md` explains each value. */
export interface NativeConfiguration {
  company: '1' | '3';
  company_enum: string;
  environment: 'te' | 'pre' | 'prod';
  base_url: string;
  gw_api_key: string;
  web_site: string;
  web_site_rovix: string;
  web_site_medical: string;
  azure_hub: string;
}

/** Encrypted files of the demo in Firebase's storage, by company, and the key for them. */
export interface TestFiles {
  /** Numbers of the agents who may open the demo. */
  agentsCVN: string;
  agentsLSN: string;
  dataCVN: string;
  dataLSN: string;
  /** Passed to the native module `Aes`, like `iv`. */
  key: string;
  iv: string;
}

export interface Shell {
  configuration: NativeConfiguration;
  /** Only read on iPhones: whether the screen has a notch or a Dynamic Island. */
  isNotch: boolean;
  /** False for phones that fold, also while they are unfolded. */
  isTablet: boolean;
  /** Passed to the native module `FeedbackSurvey`, like `medalliaFormId`. */
  medalliaToken: string;
  medalliaFormId: string;
  saveValues: (key: string, text: string) => Promise<void>;
  /** Rejects if no text is saved under the key. */
  getSavedValues: (key: string) => Promise<string>;
  /**
   * Whether the customer was ever asked for access to health data on this phone. `cleanUserPreferences` keeps
   * it.
   */
  getDidAskAuthorize: () => Promise<boolean>;
  setDidAskAuthorize: (didAsk: boolean) => Promise<void>;
  getTestFiles: () => Promise<TestFiles>;
  /**
   * Cookies of the identity provider, as values by name. On Android, they are in the `CookieManager`. On
   * iPhones, they are in `HTTPCookieStorage.shared`, and the method must have no parameter for the address.
   */
  getAllCookies: (address?: string) => Promise<Record<string, string>>;
  /** Only called on iPhones, after a logout: deletes the texts of `saveValues`. */
  cleanUserPreferences: () => Promise<void>;
  /** Only called on iPhones, after a logout: deletes the data of the feedback service. */
  deleteMedalliaDatabase: () => Promise<void>;
}

const native: Shell | undefined = NativeModules.CommonsMethods;

if (!native?.configuration) {
  throw new Error('The native shell gives no configuration record: run the app inside its shell.');
}

export const shell = native;
