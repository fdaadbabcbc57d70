import { GET_MOCK_DATA_LOADING, SET_USE_MOCK_DATA_REG_FLOW } from '@/core/demo/actionTypes';
import { onFirst } from '@/core/workers/take';
import { loadDemo } from './loadDemo';

export function* actionWatcher() {
  yield onFirst([GET_MOCK_DATA_LOADING, SET_USE_MOCK_DATA_REG_FLOW], loadDemo);
}
