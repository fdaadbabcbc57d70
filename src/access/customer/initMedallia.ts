import { call } from 'typed-redux-saga';
import { MedalliaFacadeNative } from '@/core/feedback/medalliaFacadeNative';

/** Surveys are no reason to stop: a service that doesn't start is left behind. */
export function* initMedallia() {
  try {
    yield* call(MedalliaFacadeNative.initSdk);
  } catch {}
}
