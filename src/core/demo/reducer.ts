import type { MockAction } from './actions';
import {
  GET_MOCK_DATA_LOADING,
  GET_MOCK_DATA_SUCCESS,
  RESET_MOCK_DATA,
  SET_USE_MOCK_DATA_REG_FLOW,
} from './actionTypes';
import { mockInitialState, type MockState } from './state';

export const mockReducer = (state: MockState = mockInitialState, action: MockAction): MockState => {
  switch (action.type) {
    case GET_MOCK_DATA_LOADING:
      return { ...state, isRegFlow: undefined };
    case SET_USE_MOCK_DATA_REG_FLOW:
      return { ...state, useMockData: true, isRegFlow: true };
    case GET_MOCK_DATA_SUCCESS:
      return { ...state, ...action.payload, useMockData: true };
    case RESET_MOCK_DATA:
      return { ...mockInitialState };
    default:
      return state;
  }
};
