import { delay, put } from 'typed-redux-saga';
import { onEvery } from '@/core/workers/takeActions';
import { TOOLTIPS_INCREMENT_FLOW_STEP } from './actionTypes';
import { tooltipsIncrementFlowStepAction } from './actions';

/** Time without a tooltip between two steps, in ms. */
const STEP_DELAY = 500;

function* incrementFlowStep({ payload }: ReturnType<typeof tooltipsIncrementFlowStepAction>) {
  if (!payload.delaying) return;
  yield* delay(STEP_DELAY);
  yield* put(tooltipsIncrementFlowStepAction({ ...payload, delaying: false }));
}

export function* actionWatcher() {
  yield onEvery(TOOLTIPS_INCREMENT_FLOW_STEP, incrementFlowStep);
}
