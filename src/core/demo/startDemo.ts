import { put, take, type SagaGenerator } from 'typed-redux-saga';
import { resetMockDataAction, setUseMockDataRegFlow } from './actions';
import { GET_MOCK_DATA_ERROR, GET_MOCK_DATA_SUCCESS, RESET_MOCK_DATA } from './actionTypes';

/**
 * Starts the demo of a sign-up or a recovery. Resolves to false if it can't load or its flow was closed
 * meanwhile; demo mode is off then, so that the next customer's calls reach the backend.
 */
export function* startDemo(agentId: string): SagaGenerator<boolean> {
  yield* put(setUseMockDataRegFlow({ agentId }));
  const { type } = yield* take([GET_MOCK_DATA_SUCCESS, GET_MOCK_DATA_ERROR, RESET_MOCK_DATA]);
  if (type === GET_MOCK_DATA_ERROR) yield* put(resetMockDataAction());
  return type === GET_MOCK_DATA_SUCCESS;
}
