import { SET_WELLNESS_IS_AVAILABLE } from './actionTypes';

export const setWellnessIsAvailableAction = (available: boolean) =>
  ({ type: SET_WELLNESS_IS_AVAILABLE, payload: available }) as const;
