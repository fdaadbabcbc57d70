import { call } from 'typed-redux-saga';
import { MedalliaFacadeNative } from '@/core/feedback/medalliaFacadeNative';

/** Surveys are optional: if the service fails to start, the app does without them. */
export function* initMedallia() {
  try {
    yield* call(MedalliaFacadeNative.initSdk);
  } catch {}
}
