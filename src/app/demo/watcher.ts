import { GET_MOCK_DATA_LOADING, SET_USE_MOCK_DATA_REG_FLOW } from '@/core/demo/actionTypes';
import { onLeading } from '@/core/workers/takeActions';
import { loadDemo } from './loadDemo';

export function* actionWatcher() {
  yield onLeading([GET_MOCK_DATA_LOADING, SET_USE_MOCK_DATA_REG_FLOW], loadDemo);
}
