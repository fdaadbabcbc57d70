import { onEvery, onLatest } from '@/core/workers/takeActions';
import * as types from './actionTypes';
import { postFinalizeBandyer } from './postFinalizeBandyer';
import { postRegisterBandyer } from './postRegisterBandyer';
import { postRegisterBandyerFlow } from './postRegisterBandyerFlow';

export function* actionWatcher() {
  yield onLatest(types.POST_REGISTER_BANDYER_LOADING, postRegisterBandyer);
  yield onEvery(types.POST_REGISTER_BANDYER_FLOW_LOADING, postRegisterBandyerFlow);
  yield onLatest(types.POST_FINALIZE_BANDYER_LOADING, postFinalizeBandyer);
}
