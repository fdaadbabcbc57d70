import { put } from 'typed-redux-saga';
import { navigateTo } from '@/core/navigation/navigator';
import { Screens } from '@/core/navigation/screens';
import {
  getSmsEnrollmentErrorAction,
  getSmsEnrollmentSuccessAction,
  type getSmsEnrollmentLoadingAction,
} from '../actions/secondFactor';
import type { Factor } from '../models/mfa';
import { callMfaApiForId } from './callMfaApi';

export function* getSmsEnrollment({ apiParams }: ReturnType<typeof getSmsEnrollmentLoadingAction>) {
  try {
    yield* put(getSmsEnrollmentSuccessAction(yield* callMfaApiForId<Factor>(apiParams)));
    navigateTo(Screens.smsCode);
  } catch {
    yield* put(getSmsEnrollmentErrorAction());
  }
}
