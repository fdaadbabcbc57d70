import * as types from './actionTypes';
import type { WellnessState } from './state';

/** Whether the customer may join the programme that rewards walking. */
export const setWellnessIsAvailableAction = (available: boolean) =>
  ({ type: types.SET_WELLNESS_IS_AVAILABLE, payload: available }) as const;

/** Joins the programme with this phone. `onFailed` opens the permission settings if the phone has no data. */
export const activateWellnessAction = (onFailed?: () => void) =>
  ({ type: types.ACTIVATE_WELLNESS, payload: onFailed }) as const;
export const setWellnessSyncTypeAction = (syncType: WellnessState['syncType']) =>
  ({ type: types.SET_WELLNESS_SYNC_TYPE, payload: syncType }) as const;

/** Whether this phone sends the customer's steps. */
export const setWellnessIsEnabledAction = (enabled: boolean) =>
  ({ type: types.SET_WELLNESS_IS_ENABLED, payload: enabled }) as const;
export const setWellnessSyncPhaseAction = (phase: WellnessState['syncPhase']) =>
  ({ type: types.SET_WELLNESS_SYNC_PHASE, payload: phase }) as const;

export const getWellnessOnlinePointsLoadingAction = () =>
  ({ type: types.GET_WELLNESS_ONLINE_POINTS_LOADING }) as const;
export const getWellnessOnlinePointsSuccessAction = (points: number) =>
  ({ type: types.GET_WELLNESS_ONLINE_POINTS_SUCCESS, payload: points }) as const;

export const resetWellnessKeyAction = (key: keyof WellnessState) =>
  ({ type: types.RESET_WELLNESS_KEY, payload: key }) as const;
