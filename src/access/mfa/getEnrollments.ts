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

/** Leads to the SMS code, or first to a phone number where the customer has none. */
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
