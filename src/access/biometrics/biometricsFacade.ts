import { showAlert } from '@/platform/alert';
import { device } from '@/platform/device';
import {
  secureStorage,
  type Biometry,
  type CredentialPair,
  type SecureStorage,
} from '@/platform/secureStorage';
import { storage } from '@/platform/storage';

const FLAG = 'biometricAuth';

/** Android's answer when the fingerprints have changed since the pair was stored. */
const BIOMETRY_CHANGED = '1003';

/** The pair read last in this run of the app: a login with the same one changes nothing in the store. */
let lastRead: CredentialPair | undefined;

export const hasBiometryChanged = (error: unknown) =>
  device.os === 'android' && (error as { code?: unknown } | undefined)?.code === BIOMETRY_CHANGED;

/** Ends with the customer's answer; a pair that can't be stored, or no answer at all, counts as a "No". */
const offer = (title: string, message: string | undefined, accept: () => Promise<void>) =>
  new Promise<void>((answered) =>
    showAlert(
      title,
      message,
      [
        { text: 'No', style: 'cancel', onPress: () => answered() },
        { text: 'Si', style: 'default', onPress: () => void accept().then(answered, () => answered()) },
      ],
      answered,
    ),
  );

/** The credentials that let a customer back in by face or finger. */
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

  /** Offers to keep the credentials of a login, or to replace those kept before. */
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
    await this.backend.setGenericPassword(username, password);
    await storage.setItem(FLAG, 'filled');
  };

  /** For a pair that holds no more: without the flag nobody reads it, even where the phone can't remove it. */
  resetCredentials = async () => {
    await storage.removeItem(FLAG);
    await this.backend.resetGenericPassword();
  };

  /** While the phone can't remove the pair, all stays as it was: the customer can try again. */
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
