import { put } from 'typed-redux-saga';
import { navigateTo } from '@/core/navigation/navigator';
import { Screens } from '@/core/navigation/screens';
import { localeManager } from '@/core/texts/localeManager';
import {
  getEnrollmentsErrorAction,
  getEnrollmentsSuccessAction,
  setEnrollmentToTest,
  type getEnrollmentsLoadingAction,
} from '../actions/secondFactor';
import { getSmsEnrollmentToTest, type EnrollmentsModel } from '../models/mfa';
import { callMfaApi } from './callMfaApi';

/** Opens the SMS code screen, or the phone number screen if the customer has no number yet. */
export function* getEnrollments({ apiParams }: ReturnType<typeof getEnrollmentsLoadingAction>) {
  try {
    const enrollments = yield* callMfaApi<EnrollmentsModel>(apiParams);
    const factor = getSmsEnrollmentToTest(enrollments);
    yield* put(getEnrollmentsSuccessAction(enrollments));

    if (factor) {
      yield* put(setEnrollmentToTest(factor));
      navigateTo(Screens.smsCode);
    } else {
      navigateTo(Screens.phoneNumber);
    }
  } catch {
    yield* put(getEnrollmentsErrorAction());
    navigateTo(Screens.error, { title: localeManager('insurances.service_error') });
  }
}
