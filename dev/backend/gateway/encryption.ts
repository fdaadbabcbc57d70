import { decrypt, encrypt } from '../cipher';
import { throwHttpError } from '../httpError';
import type { Call, Endpoints } from './endpoint';

export const decryptParam = (text: string): string => {
  try {
    return decrypt(text);
  } catch {
    return throwHttpError(400, 'Dati non decifrabili.');
  }
};

/** Decrypts the parameters that a call sends in `Data`. */
export const decryptRequest = ({ params }: Call): Record<string, string | undefined> =>
  JSON.parse(decryptParam(params.Data));

export const encryptResponse = (response: unknown) => ({ Data: encrypt(JSON.stringify(response)) });

export const encryptionEndpoints: Endpoints = {
  'ws/AdministrationApp/1.0/EncryptAES': {
    method: 'post',
    needs: 'key',
    required: ['Data'],
    handler: ({ params }) => ({ Result: encrypt(params.Data) }),
  },

  'ws/AdministrationApp/1.0/DecryptAES': {
    method: 'post',
    needs: 'key',
    required: ['Data'],
    handler: ({ params }) => ({ Result: decryptParam(params.Data) }),
  },
};
