import { delay, put, select, type SagaGenerator } from 'typed-redux-saga';
import { doLogout, getToken } from '@/core/session';
import { showWarning, showServiceUnavailable } from '@/core/showWarning';

/** Ends the session and shows the reason in an alert. */
export function* logout(serviceUnavailable = false): SagaGenerator<void> {
  // Several loads may fail at once: each must see whether an earlier one has already logged out.
  yield* delay(0);
  if (!(yield* select(getToken))) return;

  if (serviceUnavailable) showServiceUnavailable();
  else showWarning('loyalties.sessionExpired');
  yield* put(doLogout());
}
