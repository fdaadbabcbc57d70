import { ApiPaths } from '@/core/backend/apiPaths';
import {
  CLEAN_LOCAL_REQUEST_STATUS,
  GET_SYNC_REQUESTS_STATUS_ERROR,
  GET_SYNC_REQUESTS_STATUS_LOADING,
  GET_SYNC_REQUESTS_STATUS_SUCCESS,
} from '../actionTypes';
import type { LocalRequestStatusModel, SynchronizedRequestStatusModel } from '../statuses/requestStatus';

export const getSyncRequestsStatusLoadingAction = () =>
  ({ type: GET_SYNC_REQUESTS_STATUS_LOADING, apiParams: { apiPath: ApiPaths.homeInsurance } }) as const;

export const getSyncRequestsStatusSuccessAction = (pending: SynchronizedRequestStatusModel[]) =>
  ({ type: GET_SYNC_REQUESTS_STATUS_SUCCESS, payload: pending }) as const;

export const getSyncRequestsStatusErrorAction = () => ({ type: GET_SYNC_REQUESTS_STATUS_ERROR }) as const;

export const cleanLocalRequestStatusAction = (remaining: LocalRequestStatusModel[]) =>
  ({ type: CLEAN_LOCAL_REQUEST_STATUS, payload: remaining }) as const;
