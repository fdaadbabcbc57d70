import { SET_WELLNESS_IS_AVAILABLE, SET_WELLNESS_IS_ENABLED } from './actionTypes';

export const setWellnessIsAvailableAction = (available: boolean) =>
  ({ type: SET_WELLNESS_IS_AVAILABLE, payload: available }) as const;

/** This phone sends what the customer walks, or no longer does. */
export const setWellnessIsEnabledAction = (enabled: boolean) =>
  ({ type: SET_WELLNESS_IS_ENABLED, payload: enabled }) as const;
