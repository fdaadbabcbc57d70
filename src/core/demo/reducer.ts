import { createReducer, type ActionsOf } from '@/core/createReducer';
import type * as actions from './actions';
import { mockInitialState, type MockState } from './state';

export const mockReducer = createReducer<MockState, ActionsOf<typeof actions>>(mockInitialState, {
  GET_MOCK_DATA_LOADING: () => ({ isRegFlow: undefined }),
  SET_USE_MOCK_DATA_REG_FLOW: () => ({ useMockData: true, isRegFlow: true }),
  GET_MOCK_DATA_SUCCESS: ({ mockData }) => ({ mockData, useMockData: true }),
  RESET_MOCK_DATA: () => ({ ...mockInitialState, isRegFlow: undefined, mockData: undefined }),
});
