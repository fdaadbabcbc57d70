import { ApiPaths } from '@/core/backend/apiPaths';
import { clock } from '@/core/clock';
import * as types from './actionTypes';
import type { NotificationListItem } from './models/notification';
import {
  getParamsForPostNotificationsConfig,
  type NotificationsConfigModel,
  type NotificationTopic,
} from './models/notificationsConfig';

export const getNotificationsLoading = () =>
  ({ type: types.GET_NOTIFICATIONS_LOADING, apiParams: { apiPath: ApiPaths.getNotifications } }) as const;

export const getNotificationSuccess = (items: NotificationListItem[]) =>
  ({ type: types.GET_NOTIFICATIONS_SUCCESS, payload: items }) as const;

export const getNotificationsError = () => ({ type: types.GET_NOTIFICATIONS_ERROR }) as const;

/** From now on, the backend sends this customer's push notifications to this phone. */
export const setNotificationsRecipientAction = (clientCode: string) =>
  ({ type: types.SET_NOTIFICATIONS_RECIPIENT, payload: { clientCode, since: clock.now() } }) as const;

export const getNotificationsConfigsLoadingAction = () =>
  ({
    type: types.GET_NOTIFICATIONS_CONFIGS_LOADING,
    apiParams: { apiPath: ApiPaths.getNotificationsConfigs },
  }) as const;

export const getNotificationsConfigsSuccessAction = (config: NotificationsConfigModel) =>
  ({ type: types.GET_NOTIFICATIONS_CONFIGS_SUCCESS, payload: config }) as const;

/** The backend doesn't know this device. */
export const getNotificationsConfigsMissingAction = () =>
  ({ type: types.GET_NOTIFICATIONS_CONFIGS_MISSING }) as const;

export const getNotificationsConfigsErrorAction = () =>
  ({ type: types.GET_NOTIFICATIONS_CONFIGS_ERROR }) as const;

/** Toggles a notification topic of this device. */
export const setNotificationStatusAction = (code: NotificationTopic) =>
  ({ type: types.SET_NOTIFICATION_STATUS, payload: code }) as const;

export const postNotificationsConfigLoadingAction = (config: NotificationsConfigModel) =>
  ({
    type: types.POST_NOTIFICATIONS_CONFIG_LOADING,
    payload: config,
    apiParams: {
      apiPath: ApiPaths.postNotificationsConfig,
      method: 'post',
      params: getParamsForPostNotificationsConfig(config),
    },
  }) as const;

export const postNotificationsConfigSuccessAction = (posted: NotificationsConfigModel) =>
  ({ type: types.POST_NOTIFICATIONS_CONFIG_SUCCESS, payload: posted }) as const;
export const postNotificationsConfigErrorAction = (posted: NotificationsConfigModel) =>
  ({ type: types.POST_NOTIFICATIONS_CONFIG_ERROR, payload: posted }) as const;

export const postReadNotificationLoading = (IdNotifica: NotificationListItem['id']) =>
  ({
    type: types.POST_READ_NOTIFICATION_LOADING,
    payload: IdNotifica,
    apiParams: { apiPath: ApiPaths.setReadNotification, method: 'post', params: { IdNotifica } },
  }) as const;

export const postReadNotificationSuccess = () => ({ type: types.POST_READ_NOTIFICATION_SUCCESS }) as const;

export const postReadNotificationError = (id: NotificationListItem['id']) =>
  ({ type: types.POST_READ_NOTIFICATION_ERROR, payload: id }) as const;
