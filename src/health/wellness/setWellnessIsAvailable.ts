import { call, put, select, type SagaGenerator } from 'typed-redux-saga';
import { getUserInformation } from '@/access/selectors';
import { isTablet } from '@/core/configuration/native';
import { getUseMockData } from '@/core/demo/selectors';
import { encrypt } from '@/core/encryption/encrypt';
import { device } from '@/platform/device';
import {
  resetWellnessKeyAction,
  setWellnessIsEnabledAction,
  setWellnessSyncTypeAction,
  type setWellnessIsAvailableAction,
} from './actions';
import { canReadSteps } from './canReadSteps';
import { HealthFacade } from './healthFacade';
import { readOnlinePoints } from './readOnlinePoints';
import { storeWellnessInfo } from './storeWellnessInfo';

/** Whoever has points takes part already, be it by another phone. */
function* takesPart(clientCode: string): SagaGenerator<boolean> {
  const health = HealthFacade.build();
  if (yield* readOnlinePoints(clientCode, true)) {
    yield* call(health.setDidAskAuthorization, true);
    yield* put(setWellnessSyncTypeAction('hidden'));
  }
  if (!(yield* call(health.getDidAskAuthorization))) return false;
  if (!(yield* call(health.isAvailable))) return false;
  return yield* call(canReadSteps);
}

/** After each login: finds out what the customer has earned, and whether this phone goes on sending what he walks. */
export function* setWellnessIsAvailable({
  payload: isAvailable,
}: ReturnType<typeof setWellnessIsAvailableAction>): SagaGenerator<void> {
  const user = yield* select(getUserInformation);
  if (!isAvailable || !user?.clientCode) {
    yield* put(resetWellnessKeyAction('loading'));
    return;
  }

  const clientCode = yield* encrypt(user.clientCode);
  const countsNoSteps = (device.os === 'ios' && isTablet()) || (yield* select(getUseMockData));
  if (countsNoSteps) {
    if (clientCode) yield* readOnlinePoints(clientCode);
    yield* put(setWellnessIsEnabledAction(false));
    return;
  }

  if (!clientCode || !(yield* call(storeWellnessInfo, user, clientCode))) {
    yield* put(resetWellnessKeyAction('isAvailable'));
    yield* put(resetWellnessKeyAction('loading'));
    return;
  }
  let isEnabled = false;
  try {
    isEnabled = yield* takesPart(clientCode);
  } catch {}
  yield* put(setWellnessIsEnabledAction(isEnabled));
}
