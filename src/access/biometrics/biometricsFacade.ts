import { device } from '@/platform/device';
import { onNextReturn, waitForForeground } from '@/platform/lifecycle/appState';
import {
  secureStorage,
  type Biometry,
  type CredentialPair,
  type SecureStorage,
} from '@/platform/secureStorage';
import { storage } from '@/platform/storage';
import { showAlert } from '@/platform/window/alert';

const FLAG = 'biometricAuth';

/** Android's error code when the fingerprints have changed since the credentials were stored. */
const BIOMETRY_CHANGED = '1003';

/** Credentials read last since the app was started: a login with the same ones doesn't ask to update them. */
let lastRead: CredentialPair | undefined;

export const hasBiometryChanged = (error: unknown) =>
  device.os === 'android' && (error as { code?: unknown } | undefined)?.code === BIOMETRY_CHANGED;

/**
 * Resolves when the customer has answered. A dismissed alert and a failing `accept` count as "No". Android may not
 * report the end of a prompt that closed when the customer left the app: the login then continues on their return.
 */
const offer = (title: string, message: string | undefined, accept: () => Promise<void>) =>
  new Promise<void>((answered) =>
    showAlert(
      title,
      message,
      [
        { text: 'No', style: 'cancel', onPress: () => answered() },
        {
          text: 'Si',
          style: 'default',
          onPress: () => {
            onNextReturn(answered);
            void accept().then(answered, () => answered());
          },
        },
      ],
      answered,
    ),
  );

/** Stores the credentials of the automatic login behind the phone's biometrics. */
export class BiometricsFacade {
  static build = () => new BiometricsFacade(secureStorage);

  constructor(private readonly backend: SecureStorage) {}

  hasStoredBiometrics = async () => Boolean(await storage.getItem(FLAG));

  getType = () => this.backend.getSupportedBiometryType();

  readCredentials = async (): Promise<CredentialPair | undefined> => {
    if (!(await this.hasStoredBiometrics()) || !(await this.getType())) return undefined;
    try {
      const pair = await this.backend.getGenericPassword();
      if (!pair) return undefined;
      lastRead = { username: pair.username, password: pair.password };
      return lastRead;
    } catch (error) {
      if (hasBiometryChanged(error)) {
        await storage.removeItem(FLAG);
        showAlert(
          'Errore',
          'Sembra tu abbia cambiato il sistema biometrico, rieffettua il login per tornare ad utilizzare il login automatico.',
        );
      }
      throw error;
    }
  };

  /** Asks whether to store the credentials of a login, or to update those already stored. */
  saveCredentials = async (username: string, password: string) => {
    const type = await this.getType();
    if (!type) return;
    if (!(await this.hasStoredBiometrics())) {
      await this.requestBiometricAlert(username, password, type);
    } else if (lastRead?.username !== username || lastRead.password !== password) {
      await this.requestUpdateBiometric(username, password);
    }
    lastRead = undefined;
  };

  setCredentials = async (username: string, password: string) => {
    await waitForForeground();
    await this.backend.setGenericPassword(username, password);
    await storage.setItem(FLAG, 'filled');
  };

  /**
   * Removes the flag first: without it the credentials are never read again, even if the phone fails to
   * remove them.
   */
  resetCredentials = async () => {
    await storage.removeItem(FLAG);
    await this.backend.resetGenericPassword();
  };

  /** Keeps the flag if the phone fails to remove the credentials, so that the customer can retry. */
  removeCredentials = async () => {
    await this.backend.resetGenericPassword();
    await storage.removeItem(FLAG);
  };

  private requestBiometricAlert = (username: string, password: string, type: Biometry) => {
    const means = type === 'FaceID' || type === 'TouchID' ? type : 'supporto biometrico';
    return offer(`Vuoi utilizzare il ${means} per i prossimi accessi?`, undefined, () =>
      this.setCredentials(username, password),
    );
  };

  private requestUpdateBiometric = (username: string, password: string) =>
    offer('Password cambiata', 'Vuoi aggiornare la password per il login automatico?', () =>
      this.setCredentials(username, password),
    );
}
