import { ApiPaths } from '@/core/backend/apiPaths';
import type { PickedDocument } from '@/ui/media/files';
import {
  CLOSE_SESSION_LOADING,
  SET_SUBMITTING,
  REMOVE_FILE_ERROR,
  REMOVE_FILE_LOADING,
  REMOVE_FILE_SUCCESS,
  RETRY_FILE,
  RETRY_UPLOADS,
  START_SESSION_ERROR,
  START_SESSION_LOADING,
  START_SESSION_SUCCESS,
  UPLOAD_FILE_ERROR,
  UPLOAD_FILE_LOADING,
  UPLOAD_FILE_SUCCESS,
} from '../actionTypes';

/** Every action names the form that its files belong to. Forms use `useUploadSession` instead. */
export const startSessionLoading = (form: string) =>
  ({
    type: START_SESSION_LOADING,
    payload: { form },
    apiParams: { apiPath: ApiPaths.startSession, method: 'post' },
  }) as const;

export const startSessionSuccess = (form: string, session: string) =>
  ({ type: START_SESSION_SUCCESS, payload: { form, session } }) as const;

export const startSessionError = (form: string) =>
  ({ type: START_SESSION_ERROR, payload: { form } }) as const;

/**
 * Keeps the backend's session open if the form closes while it is being sent: the request needs its files.
 */
export const setSubmitting = (form: string, isSubmitting: boolean) =>
  ({ type: SET_SUBMITTING, payload: { form, isSubmitting } }) as const;

/** Removes the session and its files from the store at once, whatever the backend responds. */
export const closeSessionLoading = (form: string, SessionId?: string) =>
  ({
    type: CLOSE_SESSION_LOADING,
    payload: { form },
    apiParams: { apiPath: ApiPaths.closeSession, method: 'post', params: { SessionId } },
  }) as const;

export const uploadFileLoading = (payload: { form: string; field: string; document: PickedDocument }) =>
  ({ type: UPLOAD_FILE_LOADING, payload }) as const;

export const uploadFileSuccess = (form: string, name: string, id: string) =>
  ({ type: UPLOAD_FILE_SUCCESS, payload: { form, name, id } }) as const;

export const uploadFileError = (form: string, name: string) =>
  ({ type: UPLOAD_FILE_ERROR, payload: { form, name } }) as const;

/** The phone is connected again, or the customer has returned to the app. */
export const retryUploads = () => ({ type: RETRY_UPLOADS }) as const;

export const retryFile = (form: string, name: string) =>
  ({ type: RETRY_FILE, payload: { form, name } }) as const;

export const removeFileLoading = (form: string, name: string) =>
  ({ type: REMOVE_FILE_LOADING, payload: { form, name } }) as const;

export const removeFileSuccess = (form: string, name: string) =>
  ({ type: REMOVE_FILE_SUCCESS, payload: { form, name } }) as const;

export const removeFileError = (form: string, name: string) =>
  ({ type: REMOVE_FILE_ERROR, payload: { form, name } }) as const;
