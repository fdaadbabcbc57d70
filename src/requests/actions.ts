import type { UserModel } from '@/access/models/user';
import { ApiPaths } from '@/core/backend/apiPaths';
import { buildSendCCEEmailSchema, type SendEmailTemplateCodes } from '@/profile/models/electronicConsent';
import {
  ADD_PRIVACY_FLAGS,
  CLEAN_LOCAL_REQUEST_STATUS,
  CLOSE_SESSION_LOADING,
  EDIT_PRIVACY_FLAGS,
  GET_SYNC_REQUESTS_STATUS_LOADING,
  POST_SEND_EMAIL_BY_TEMPLATE_LOADING,
  REMOVE_FILE_LOADING,
  REMOVE_PRIVACY_FLAGS,
  START_SESSION_LOADING,
  UPLOAD_FILE_PLACEHOLDER,
} from './actionTypes';
import type { SendEmailTypes } from './models/emailTypes';
import type { PickedDocument } from '@/ui/media/files';
import type { PrivacyFlag, PrivacyFlags } from './models/privacyFlags';
import type { LocalRequestStatusModel } from './models/requestStatus';

export const startSessionLoading = () =>
  ({ type: START_SESSION_LOADING, apiParams: { apiPath: ApiPaths.startSession, method: 'post' } }) as const;

export const uploadFilePlaceholderLoading = (payload: { document: PickedDocument; sessionId: string }) =>
  ({ type: UPLOAD_FILE_PLACEHOLDER, payload }) as const;

export const removeFileLoading = (payload: { name: string; sessionId: string }) =>
  ({
    type: REMOVE_FILE_LOADING,
    payload,
    apiParams: {
      apiPath: ApiPaths.removeFile,
      method: 'post',
      params: { SessionId: payload.sessionId, FileName: payload.name },
    },
  }) as const;

export const closeSessionLoading = (SessionId: string) =>
  ({
    type: CLOSE_SESSION_LOADING,
    apiParams: { apiPath: ApiPaths.closeSession, method: 'post', params: { SessionId } },
  }) as const;

export const getSyncRequestsStatusLoadingAction = () =>
  ({ type: GET_SYNC_REQUESTS_STATUS_LOADING, apiParams: { apiPath: ApiPaths.homeInsurance } }) as const;

export const cleanLocalRequestStatusAction = (remaining: LocalRequestStatusModel[]) =>
  ({ type: CLEAN_LOCAL_REQUEST_STATUS, payload: remaining }) as const;

export const addPrivacyFlags = (flags: PrivacyFlags) =>
  ({ type: ADD_PRIVACY_FLAGS, payload: flags }) as const;

export const editPrivacyFlags = (flag: PrivacyFlag, value: string) =>
  ({ type: EDIT_PRIVACY_FLAGS, payload: { [flag]: value } as PrivacyFlags }) as const;

export const removePrivacyFlags = () => ({ type: REMOVE_PRIVACY_FLAGS }) as const;

interface EmailByTemplate {
  type: (typeof SendEmailTypes)[keyof typeof SendEmailTypes];
  code: (typeof SendEmailTemplateCodes)[keyof typeof SendEmailTemplateCodes];
  user: UserModel;
}

/** `closeLoading` closes the loading modal that the caller leaves open until the e-mail has gone out. */
export const postSendEmailByTemplateLoadingAction = (
  { code, user }: EmailByTemplate,
  closeLoading: () => void,
) =>
  ({
    type: POST_SEND_EMAIL_BY_TEMPLATE_LOADING,
    payload: closeLoading,
    apiParams: {
      apiPath: ApiPaths.sendEmailByTemplate,
      method: 'post',
      params: buildSendCCEEmailSchema(user, code),
    },
  }) as const;
