import { call, put, select, type SagaGenerator } from 'typed-redux-saga';
import { getUserInformation } from '@/access/selectors';
import { isTablet } from '@/core/configuration/native';
import { getUseMockData } from '@/core/demo/selectors';
import { encrypt } from '@/core/encryption/encrypt';
import { device } from '@/platform/device';
import { waitForForeground } from '@/platform/lifecycle/appState';
import {
  resetWellnessKeyAction,
  setWellnessIsEnabledAction,
  setWellnessSyncTypeAction,
  type setWellnessIsAvailableAction,
} from './actions';
import { canReadSteps } from './canReadSteps';
import { HealthFacade } from './healthFacade';
import { dismissOthers, hasJoined, join } from './participant';
import { fetchOnlinePoints } from './fetchOnlinePoints';
import { storeWellnessInfo } from './storeWellnessInfo';

/** Customers with points have joined already, maybe on another phone. */
function* checkIsEnabled(clientCode: string, encryptedCode: string): SagaGenerator<boolean> {
  const health = HealthFacade.build();
  if (yield* fetchOnlinePoints(encryptedCode, true)) {
    yield* call(health.setDidAskAuthorization, true);
    yield* call(join, clientCode);
    yield* put(setWellnessSyncTypeAction('hidden'));
  }
  if (!(yield* call(hasJoined, clientCode))) return false;
  if (!(yield* call(health.isAvailable))) return false;
  // Android may still show its dialog for notifications, and can't open the one for the steps above it.
  yield* call(waitForForeground);
  return yield* call(canReadSteps);
}

/** Runs after each login: loads the points, and decides whether this phone sends steps. */
export function* setWellnessIsAvailable({
  payload: isAvailable,
}: ReturnType<typeof setWellnessIsAvailableAction>): SagaGenerator<void> {
  const user = yield* select(getUserInformation);
  const isDemo = yield* select(getUseMockData);
  if (user?.clientCode && !isDemo) yield* call(dismissOthers, user.clientCode);
  if (!isAvailable || !user?.clientCode) {
    yield* put(resetWellnessKeyAction('loading'));
    return;
  }

  const encryptedCode = yield* encrypt(user.clientCode);
  const hasNoStepCounter = (device.os === 'ios' && isTablet()) || isDemo;
  if (hasNoStepCounter) {
    if (encryptedCode) yield* fetchOnlinePoints(encryptedCode);
    yield* put(setWellnessIsEnabledAction(false));
    return;
  }

  if (!encryptedCode || !(yield* call(storeWellnessInfo, user, encryptedCode))) {
    yield* put(resetWellnessKeyAction('isAvailable'));
    yield* put(resetWellnessKeyAction('loading'));
    return;
  }
  let isEnabled = false;
  try {
    isEnabled = yield* checkIsEnabled(user.clientCode, encryptedCode);
  } catch {}
  yield* put(setWellnessIsEnabledAction(isEnabled));
}
