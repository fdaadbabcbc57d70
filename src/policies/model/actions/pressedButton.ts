/*
 * Builds the actions that accompany a pressed button until its `AdditionalInfoModel` is ready:
 * loading hands over the user, the button and the policy key, which that model's constructor
 * takes, and success brings the finished model.
 */
import type { UserModel } from '@/access/models/user';
import * as types from '../actionTypes';
import type { ButtonInfo } from '../cards/insuranceButton';
import type { AdditionalInfoModel } from '../additionalInfo/additionalInfo';

/** Stores the pressed button and starts building its `additionalInfo`. `key` is the policy's key. */
export const setAdditionalInfoLoading = (user: UserModel, info: ButtonInfo, key: string) =>
  ({ type: types.SET_ADDITIONAL_INFO_LOADING, payload: { user, info, key } }) as const;

export const setAdditionalInfoSuccess = (additionalInfo: AdditionalInfoModel) =>
  ({ type: types.SET_ADDITIONAL_INFO_SUCCESS, payload: additionalInfo }) as const;

export const setAdditionalInfoError = () => ({ type: types.SET_ADDITIONAL_INFO_ERROR }) as const;
