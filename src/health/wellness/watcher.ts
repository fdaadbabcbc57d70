import { onLeading, onLatestQueued } from '@/core/workers/takeActions';
import * as types from './actionTypes';
import { activateWellness } from './activateWellness';
import { setWellnessIsAvailable } from './setWellnessIsAvailable';
import { setWellnessIsEnabled } from './setWellnessIsEnabled';

export function* actionWatcher() {
  yield onLeading(types.SET_WELLNESS_IS_AVAILABLE, setWellnessIsAvailable);
  yield onLeading(types.ACTIVATE_WELLNESS, activateWellness);
  // Queue the latest action: the customer may return from the settings while steps are being sent.
  yield onLatestQueued(types.SET_WELLNESS_IS_ENABLED, setWellnessIsEnabled);
}
