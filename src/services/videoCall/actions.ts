import { ApiPaths } from '@/core/backend/apiPaths';
import { device } from '@/platform/device';
import * as types from './actionTypes';

/**
 * Registers the phone for video calls of this type of assistance. Asks for the notification permission first.
 */
export const postRegisterBandyerFlowLoading = (assistanceType: string) =>
  ({ type: types.POST_REGISTER_BANDYER_FLOW_LOADING, payload: assistanceType }) as const;

export const postRegisterBandyerLoading = (TipoAssistenza: string, DeviceId: string) =>
  ({
    type: types.POST_REGISTER_BANDYER_LOADING,
    apiParams: {
      apiPath: ApiPaths.registerDeviceBandyer,
      method: 'post',
      requestClientCode: true,
      params: { TipoAssistenza, DeviceId },
    },
  }) as const;
export const postRegisterBandyerSuccess = (code: string, idOperator: string) =>
  ({ type: types.POST_REGISTER_BANDYER_SUCCESS, payload: { code, idOperator } }) as const;
export const postRegisterBandyerError = () => ({ type: types.POST_REGISTER_BANDYER_ERROR }) as const;

/** Completes the registration with the phone's push handler, through which calls arrive. */
export const postFinalizeBandyerLoading = (
  PushNotificationHandler: string,
  BandyerID: string,
  TipoAssistenza: string,
) =>
  ({
    type: types.POST_FINALIZE_BANDYER_LOADING,
    apiParams: {
      apiPath: ApiPaths.finalizeBandyer,
      method: 'post',
      requestClientCode: true,
      params: {
        PushNotificationHandler,
        DeviceType: device.os === 'ios' ? 1 : 2,
        BandyerID,
        TipoAssistenza,
      },
    },
  }) as const;
export const postFinalizeBandyerSuccess = () => ({ type: types.POST_FINALIZE_BANDYER_SUCCESS }) as const;
export const postFinalizeBandyerError = () => ({ type: types.POST_FINALIZE_BANDYER_ERROR }) as const;
