/*
 * Builds the Redux actions that register the device for push notifications, plus one for font
 * scaling. Only the loading action carries `apiParams`, which describes the HTTP call without
 * sending it.
 */
import { ApiPaths } from '@/core/backend/apiPaths';
import { getInitialConfiguration } from '@/core/configuration/native';
import { device } from '@/platform/device';
import {
  REGISTER_DEVICE_ERROR,
  REGISTER_DEVICE_FLOW,
  REGISTER_DEVICE_LOADING,
  REGISTER_DEVICE_REFUSED,
  REGISTER_DEVICE_SUCCESS,
  SET_IS_FONT_SCALING,
} from '../actionTypes';

export const registerDeviceFlow = () => ({ type: REGISTER_DEVICE_FLOW }) as const;

/**
 * The same token goes out as both the current and the old handler. `DeviceType` is 1 on iOS and 2
 * on every other platform, so an Android phone sends 2.
 */
export const registerDeviceLoadingAction = (pushToken: string, deviceId: string) =>
  ({
    type: REGISTER_DEVICE_LOADING,
    apiParams: {
      apiPath: ApiPaths.postDeviceRegistration,
      method: 'post',
      requestClientCode: true,
      params: {
        AppId: getInitialConfiguration().azure_hub,
        NotificationType: 0,
        DeviceId: deviceId,
        PushNotifHandler: pushToken,
        OldPushNotifHandler: pushToken,
        DeviceType: device.os === 'ios' ? 1 : 2,
        TimeZone: 1,
      },
    },
  }) as const;

/**
 * Success and error carry a boolean, while a refusal has no payload and can be told only by its
 * type.
 */
export const registerDeviceSuccessAction = () => ({ type: REGISTER_DEVICE_SUCCESS, payload: true }) as const;
export const registerDeviceErrorAction = () => ({ type: REGISTER_DEVICE_ERROR, payload: false }) as const;
export const registerDeviceRefusedAction = () => ({ type: REGISTER_DEVICE_REFUSED }) as const;

export const setIsFontScaling = () => ({ type: SET_IS_FONT_SCALING }) as const;
