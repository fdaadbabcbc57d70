import { call, put, select, type SagaGenerator } from 'typed-redux-saga';
import { getUseMockData } from '@/core/demo/selectors';
import { resetWellnessKeyAction, setWellnessIsEnabledAction } from './actions';
import { BackgroundFetchManager } from './backgroundFetchManager';
import { canReadSteps } from './canReadSteps';
import { postLocalPoints } from './postLocalPoints';

const ONE_DAY = 24 * 60;

/** Starts or stops sending steps, once a day and at each start of the app. */
export function* setWellnessIsEnabled({
  payload: isEnabled,
}: ReturnType<typeof setWellnessIsEnabledAction>): SagaGenerator<void> {
  // In the demo, never send the steps of the agent who presents the app.
  if (yield* select(getUseMockData)) {
    yield* put(resetWellnessKeyAction('loading'));
    return;
  }
  if (!isEnabled) {
    yield* call(BackgroundFetchManager.stop);
    return;
  }
  try {
    if (!(yield* call(canReadSteps))) throw new Error('The phone gives no health data');
    yield* call(BackgroundFetchManager.configure, { minimumFetchInterval: ONE_DAY });
  } catch {
    yield* put(setWellnessIsEnabledAction(false));
    return;
  }
  yield* postLocalPoints();
}
