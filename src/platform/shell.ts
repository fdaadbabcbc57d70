import { NativeModules } from 'react-native';

export interface NativeConfiguration {
  company: string;
  company_enum: string;
  environment: string;
  base_url: string;
  gw_api_key: string;
  web_site: string;
  web_site_rovix: string;
  web_site_medical: string;
  azure_hub: string;
}

/** Addresses of the demo data, and the key to decrypt it. */
export interface TestFiles {
  agentsCVN: string;
  agentsLSN: string;
  dataCVN: string;
  dataLSN: string;
  key: string;
  iv: string;
}

export interface Shell {
  configuration: NativeConfiguration;
  isNotch: boolean;
  isTablet: boolean;
  medalliaToken: string;
  medalliaFormId: string;
  saveValues: (key: string, text: string) => Promise<void>;
  getSavedValues: (key: string) => Promise<string>;
  /** Whether the customer was ever asked for access to health data on this phone. */
  getDidAskAuthorize: () => Promise<boolean>;
  setDidAskAuthorize: (didAsk: boolean) => Promise<void>;
  getTestFiles: () => Promise<TestFiles>;
  /** Cookie values by name. Only Android needs the address. */
  getAllCookies: (address?: string) => Promise<Record<string, string>>;
  cleanUserPreferences: () => Promise<void>;
  deleteMedalliaDatabase: () => Promise<void>;
}

const native: Shell | undefined = NativeModules.CommonsMethods;

if (!native?.configuration) {
  throw new Error('The native shell gives no configuration record: run the app inside its shell.');
}

export const shell = native;
