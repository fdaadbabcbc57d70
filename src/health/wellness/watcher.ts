import { onFirst, onInTurn } from '@/core/workers/take';
import * as types from './actionTypes';
import { activateWellness } from './activateWellness';
import { setWellnessIsAvailable } from './setWellnessIsAvailable';
import { setWellnessIsEnabled } from './setWellnessIsEnabled';

export function* actionWatcher() {
  yield onFirst(types.SET_WELLNESS_IS_AVAILABLE, setWellnessIsAvailable);
  yield onFirst(types.ACTIVATE_WELLNESS, activateWellness);
  // Who comes back from the phone's settings may do so while a run is sending.
  yield onInTurn(types.SET_WELLNESS_IS_ENABLED, setWellnessIsEnabled);
}
