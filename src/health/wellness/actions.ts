import * as types from './actionTypes';
import type { WellnessState } from './state';

/** The customer may take part in the programme that rewards walking, or may not. */
export const setWellnessIsAvailableAction = (available: boolean) =>
  ({ type: types.SET_WELLNESS_IS_AVAILABLE, payload: available }) as const;

/** The customer joins on this phone. Where it gives no data, he may want to change his permissions. */
export const activateWellnessAction = (onFailed?: () => void) =>
  ({ type: types.ACTIVATE_WELLNESS, payload: onFailed }) as const;
export const setWellnessSyncTypeAction = (syncType: WellnessState['syncType']) =>
  ({ type: types.SET_WELLNESS_SYNC_TYPE, payload: syncType }) as const;

/** This phone sends what the customer walks, or no longer does. */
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
