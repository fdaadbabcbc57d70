import {
  GET_MOCK_DATA_ERROR,
  GET_MOCK_DATA_LOADING,
  GET_MOCK_DATA_SUCCESS,
  RESET_MOCK_DATA,
  SET_USE_MOCK_DATA_REG_FLOW,
} from './actionTypes';
import type { MockData } from './state';

export interface Agent {
  agentId: string;
}

/** Dispatched when an agent signs in to the demo. */
export const getMockDataLoadingAction = (payload: Agent) =>
  ({ type: GET_MOCK_DATA_LOADING, payload }) as const;

/** Dispatched when an agent opens the demo from password recovery or sign-up, without signing in. */
export const setUseMockDataRegFlow = (payload: Agent) =>
  ({ type: SET_USE_MOCK_DATA_REG_FLOW, payload }) as const;

export const getMockDataSuccessAction = (payload: { mockData: MockData }) =>
  ({ type: GET_MOCK_DATA_SUCCESS, payload }) as const;

export const getMockDataErrorAction = () => ({ type: GET_MOCK_DATA_ERROR }) as const;

export const resetMockDataAction = () => ({ type: RESET_MOCK_DATA }) as const;

export type StartDemoAction = ReturnType<typeof getMockDataLoadingAction | typeof setUseMockDataRegFlow>;
