import type { UserModel } from '@/access/models/user';
import { ApiPaths } from '@/core/backend/apiPaths';
import { buildSendCCEEmailSchema, type SendEmailTemplateCodes } from '@/profile/models/electronicConsent';
import {
  POST_DELETE_ACCOUNT_ERROR,
  POST_DELETE_ACCOUNT_LOADING,
  POST_DELETE_ACCOUNT_SUCCESS,
  POST_SEND_EMAIL_BY_TEMPLATE_LOADING,
} from '../actionTypes';
import { getDeleteAccountParams } from '../account/deleteAccountParams';
import type { SendEmailTypes } from '../emails/emailTypes';
import type { LocalRequestStatusModel } from '../statuses/requestStatus';

export const postDeleteAccountLoadingAction = (user: UserModel) =>
  ({
    type: POST_DELETE_ACCOUNT_LOADING,
    payload: { agencyCode: user.agencyCode, clientCode: user.clientCode },
    apiParams: { apiPath: ApiPaths.deleteAccount, method: 'post', params: getDeleteAccountParams(user) },
  }) as const;

export const postDeleteAccountSuccessAction = (pending: LocalRequestStatusModel) =>
  ({ type: POST_DELETE_ACCOUNT_SUCCESS, payload: pending }) as const;

export const postDeleteAccountErrorAction = () => ({ type: POST_DELETE_ACCOUNT_ERROR }) as const;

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
