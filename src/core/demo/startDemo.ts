import { put, take, type SagaGenerator } from 'typed-redux-saga';
import { resetMockDataAction, setUseMockDataRegFlow } from './actions';
import { GET_MOCK_DATA_ERROR, GET_MOCK_DATA_SUCCESS, RESET_MOCK_DATA } from './actionTypes';

/**
 * Starts the demo of a sign-up or a recovery, and resolves to whether it can go on: not where its flow has been left
 * meanwhile. One that can't leaves no demo mode behind: the next customer's calls must reach the backend.
 */
export function* startDemo(agentId: string): SagaGenerator<boolean> {
  yield* put(setUseMockDataRegFlow({ agentId }));
  const { type } = yield* take([GET_MOCK_DATA_SUCCESS, GET_MOCK_DATA_ERROR, RESET_MOCK_DATA]);
  if (type === GET_MOCK_DATA_ERROR) yield* put(resetMockDataAction());
  return type === GET_MOCK_DATA_SUCCESS;
}
