import type { ApiParams } from '@/core/backend/apiParams';
import { ApiPaths } from '@/core/backend/apiPaths';

export const POST_ENCRYPT_LOADING = 'POST_ENCRYPT_LOADING';
export const POST_ENCRYPT_SUCCESS = 'POST_ENCRYPT_SUCCESS';
export const POST_ENCRYPT_ERROR = 'POST_ENCRYPT_ERROR';
export const ENCRYPT_AND_OPEN_LOADING = 'ENCRYPT_AND_OPEN_LOADING';
export const POST_DECRYPT_LOADING = 'POST_DECRYPT_LOADING';
export const POST_DECRYPT_SUCCESS = 'POST_DECRYPT_SUCCESS';
export const POST_DECRYPT_ERROR = 'POST_DECRYPT_ERROR';

export interface CipherResponse {
  Result?: string;
}

const cipherCall = (apiPath: string, Data: string): ApiParams => ({
  apiPath,
  method: 'post',
  params: { Data },
});

/** For code outside workers: `onEncrypted` gets the encrypted text, and isn't called after an error. */
export const postEncryptLoading = (data: string | object | undefined, onEncrypted?: (text: string) => void) =>
  ({
    type: POST_ENCRYPT_LOADING,
    payload: onEncrypted,
    apiParams: cipherCall(ApiPaths.encryptAES, typeof data === 'string' ? data : JSON.stringify(data)),
  }) as const;

interface OpenOptions {
  /** Runs before the encryption. */
  prepare?: () => Promise<void>;
  /** Called instead of `open` after an error, or if there is no response in time. */
  onError?: () => void;
}

/**
 * Encrypts `data` and passes it to `open`, unless the customer has left the screen meanwhile. Repeated
 * presses open once; among several subjects on a screen, the last pressed one opens.
 */
export const encryptAndOpenLoading = (
  data: string | object | undefined,
  open: (text: string) => void,
  subject = '',
  options: OpenOptions = {},
) => ({ type: ENCRYPT_AND_OPEN_LOADING, payload: { data, open, subject, ...options } }) as const;

export const postEncryptSuccess = (payload: string) => ({ type: POST_ENCRYPT_SUCCESS, payload }) as const;
export const postEncryptError = () => ({ type: POST_ENCRYPT_ERROR }) as const;

export const postDecryptLoading = (data: string) =>
  ({ type: POST_DECRYPT_LOADING, apiParams: cipherCall(ApiPaths.decryptAES, data) }) as const;

export const postDecryptSuccess = (payload: CipherResponse) =>
  ({ type: POST_DECRYPT_SUCCESS, payload }) as const;
export const postDecryptError = () => ({ type: POST_DECRYPT_ERROR }) as const;
