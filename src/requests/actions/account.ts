import type { UserModel } from '@/access/models/user';
import { ApiPaths } from '@/core/backend/apiPaths';
import { POST_DELETE_ACCOUNT_LOADING, POST_DELETE_ACCOUNT_SUCCESS } from '../actionTypes';
import { getDeleteAccountParams } from '../account/deleteAccountParams';
import type { LocalRequestStatusModel } from '../statuses/requestStatus';

export const postDeleteAccountLoadingAction = (user: UserModel) =>
  ({
    type: POST_DELETE_ACCOUNT_LOADING,
    payload: { agencyCode: user.agencyCode, clientCode: user.clientCode },
    apiParams: { apiPath: ApiPaths.deleteAccount, method: 'post', params: getDeleteAccountParams(user) },
  }) as const;

export const postDeleteAccountSuccessAction = (pending: LocalRequestStatusModel) =>
  ({ type: POST_DELETE_ACCOUNT_SUCCESS, payload: pending }) as const;
