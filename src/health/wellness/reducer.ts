import { createReducer, type ActionsOf } from '@/core/createReducer';
import type * as actions from './actions';
import { wellnessInitialState, type WellnessState } from './state';

export const wellnessReducer = createReducer<WellnessState, ActionsOf<typeof actions>>(wellnessInitialState, {
  SET_WELLNESS_IS_AVAILABLE: (isAvailable) => ({ isAvailable, loading: 'checkingOnlinePoints' }),
  SET_WELLNESS_SYNC_TYPE: (syncType) => ({ syncType }),
  SET_WELLNESS_IS_ENABLED: (isEnabled) =>
    isEnabled ? { isEnabled, loading: 'generic' } : { isEnabled, loading: 'none', syncType: 'shown' },
  SET_WELLNESS_SYNC_PHASE: (syncPhase) => ({ syncPhase }),
  GET_WELLNESS_ONLINE_POINTS_LOADING: () => ({ loading: 'generic' }),
  GET_WELLNESS_ONLINE_POINTS_SUCCESS: (syncedPoints) => ({ syncedPoints, loading: 'none' }),
  RESET_WELLNESS_KEY: (key) => ({ [key]: wellnessInitialState[key] }),
});
