import type { ApiParams } from '@/core/backend/apiParams';
import { ApiPaths } from '@/core/backend/apiPaths';

export const POST_ENCRYPT_LOADING = 'POST_ENCRYPT_LOADING';
export const POST_ENCRYPT_SUCCESS = 'POST_ENCRYPT_SUCCESS';
export const POST_ENCRYPT_ERROR = 'POST_ENCRYPT_ERROR';
export const ENCRYPT_AND_OPEN_LOADING = 'ENCRYPT_AND_OPEN_LOADING';
export const POST_DECRYPT_LOADING = 'POST_DECRYPT_LOADING';
export const POST_DECRYPT_SUCCESS = 'POST_DECRYPT_SUCCESS';
export const POST_DECRYPT_ERROR = 'POST_DECRYPT_ERROR';

export interface CipherAnswer {
  Result?: string;
}

const cipherCall = (apiPath: string, Data: string): ApiParams => ({
  apiPath,
  method: 'post',
  params: { Data },
});

/** For whoever doesn't wait: `onEncrypted` is called with the encrypted text, and never when it fails. */
export const postEncryptLoading = (data: string | object | undefined, onEncrypted?: (text: string) => void) =>
  ({
    type: POST_ENCRYPT_LOADING,
    payload: onEncrypted,
    apiParams: cipherCall(ApiPaths.encryptAES, typeof data === 'string' ? data : JSON.stringify(data)),
  }) as const;

/**
 * Has `data` encrypted, and lets `open` open the page that reads it: once, however often it is pressed, and only
 * while the customer is still on the screen where he pressed. Where a screen offers several, `subject` tells them apart,
 * and the one pressed last is opened.
 */
export const encryptAndOpenLoading = (
  data: string | object | undefined,
  open: (text: string) => void,
  subject = '',
) => ({ type: ENCRYPT_AND_OPEN_LOADING, payload: { data, open, subject } }) as const;

export const postEncryptSuccess = (payload: string) => ({ type: POST_ENCRYPT_SUCCESS, payload }) as const;
export const postEncryptError = () => ({ type: POST_ENCRYPT_ERROR }) as const;

export const postDecryptLoading = (data: string) =>
  ({ type: POST_DECRYPT_LOADING, apiParams: cipherCall(ApiPaths.decryptAES, data) }) as const;

export const postDecryptSuccess = (payload: CipherAnswer) =>
  ({ type: POST_DECRYPT_SUCCESS, payload }) as const;
export const postDecryptError = () => ({ type: POST_DECRYPT_ERROR }) as const;
