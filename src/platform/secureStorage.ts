import { NativeModules } from 'react-native';
import * as Keychain from 'react-native-keychain';
import { device } from './device';
import { shell } from './shell';

export type Biometry = 'FaceID' | 'TouchID' | 'Fingerprint' | 'Face' | 'OpticID' | 'Iris';

export interface CredentialPair {
  username: string;
  password: string;
}

/** Stores one pair of credentials behind the phone's biometric check. */
export interface SecureStorage {
  setGenericPassword: (username: string, password: string) => Promise<void>;
  getGenericPassword: () => Promise<CredentialPair | undefined>;
  resetGenericPassword: () => Promise<void>;
  getSupportedBiometryType: () => Promise<Biometry | undefined>;
}

const PROMPT_TITLE = 'Autenticati per accedere.';

/** The apps of both companies may be installed on one phone, and need separate entries. */
const keychainOptions = () => ({
  service: shell.configuration.company === '1' ? 'corvena' : 'lusenta',
  accessControl: Keychain.ACCESS_CONTROL.BIOMETRY_CURRENT_SET_OR_DEVICE_PASSCODE,
  accessible: Keychain.ACCESSIBLE.WHEN_PASSCODE_SET_THIS_DEVICE_ONLY,
  authenticationPrompt: { title: PROMPT_TITLE },
  authenticationType: Keychain.AUTHENTICATION_TYPE.DEVICE_PASSCODE_OR_BIOMETRICS,
  securityLevel: Keychain.SECURITY_LEVEL.ANY,
  storage: Keychain.STORAGE_TYPE.RSA,
});

const iosKeychain: SecureStorage = {
  setGenericPassword: async (username, password) => {
    const stored = await Keychain.setGenericPassword(username, password, keychainOptions());
    if (!stored) throw new Error('The keychain refused the credentials');
  },
  getGenericPassword: async () => {
    const pair = await Keychain.getGenericPassword(keychainOptions());
    if (!pair) throw new Error('No credentials found');
    return pair;
  },
  resetGenericPassword: async () => {
    await Keychain.resetGenericPassword(keychainOptions());
  },
  getSupportedBiometryType: async () => (await Keychain.getSupportedBiometryType()) ?? undefined,
};

interface Prompt {
  title: string;
  negativeText: string;
}

interface BiometricModule {
  setCredentials: (username: string, password: string, prompt: Prompt) => Promise<void>;
  getCredentials: (prompt: Prompt) => Promise<CredentialPair | undefined>;
  resetCredentials: () => Promise<void>;
  getSupportedBiometryType: () => Promise<boolean>;
}

const { BiometricModule: shellModule } = NativeModules as { BiometricModule: BiometricModule };
const prompt = (): Prompt => ({ title: PROMPT_TITLE, negativeText: 'Annulla' });

const androidShell: SecureStorage = {
  setGenericPassword: (username, password) => shellModule.setCredentials(username, password, prompt()),
  getGenericPassword: () => shellModule.getCredentials(prompt()),
  resetGenericPassword: () => shellModule.resetCredentials(),
  getSupportedBiometryType: async () =>
    (await shellModule.getSupportedBiometryType()) === true ? 'Fingerprint' : undefined,
};

export const secureStorage = device.os === 'ios' ? iosKeychain : androidShell;
