import type { UserModel } from '@/access/models/user';
import { ApiPaths } from '@/core/backend/apiPaths';
import { buildSendCCEEmailSchema, type SendEmailTemplateCodes } from '@/profile/models/electronicConsent';
import { POST_SEND_EMAIL_BY_TEMPLATE_LOADING } from '../actionTypes';
import type { SendEmailTypes } from '../emails/emailTypes';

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
