import { delay, put, select, type SagaGenerator } from 'typed-redux-saga';
import { doLogout, getToken } from '@/core/session';
import { showWarning, showServiceUnavailable } from '@/core/showWarning';

/** Ends a session that the backend no longer serves, and says why. */
export function* logout(serviceUnavailable = false): SagaGenerator<void> {
  // Loads that fail together come here together: each must see whether the one before has logged out.
  yield* delay(0);
  if (!(yield* select(getToken))) return;

  if (serviceUnavailable) showServiceUnavailable();
  else showWarning('loyalties.sessionExpired');
  yield* put(doLogout());
}
