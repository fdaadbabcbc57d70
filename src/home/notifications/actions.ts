import { ApiPaths } from '@/core/backend/apiPaths';
import { GET_NOTIFICATIONS_CONFIGS_LOADING, GET_NOTIFICATIONS_LOADING } from './actionTypes';

export const getNotificationsLoading = () =>
  ({ type: GET_NOTIFICATIONS_LOADING, apiParams: { apiPath: ApiPaths.getNotifications } }) as const;

export const getNotificationsConfigsLoadingAction = () =>
  ({
    type: GET_NOTIFICATIONS_CONFIGS_LOADING,
    apiParams: { apiPath: ApiPaths.getNotificationsConfigs },
  }) as const;
