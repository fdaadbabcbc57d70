import { call, delay, race } from 'typed-redux-saga';
import { MedalliaFacadeNative } from '@/core/feedback/MedalliaFacadeNative';

const PATIENCE = 3000;

/** Surveys are no reason to keep the customer waiting: one that doesn't start in time is left behind. */
export function* initMedallia() {
  try {
    yield* race([call(MedalliaFacadeNative.initSdk), delay(PATIENCE)]);
  } catch {
    return;
  }
}
